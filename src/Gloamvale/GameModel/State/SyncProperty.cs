using GeneratedCommon.Common;

namespace Pelvane.Gloamvale;

/// <summary>One property of the state, for those who know only its name or position.</summary>
/// <param name="Holder">Keeps the value or the items.</param>
/// <param name="Change">Applies a difference and gives what is to be told of it.</param>
/// <param name="Reset">Takes the value of a saved field.</param>
/// <param name="GetValue">Gives the value to be saved.</param>
internal sealed record SyncProperty(object Holder, Func<object?, ActionDisposable[]> Change, Func<object?, ActionDisposable> Reset, Func<object?> GetValue);
