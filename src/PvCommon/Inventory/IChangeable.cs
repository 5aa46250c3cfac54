using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>Something that changes only by change arguments.</summary>
public interface IChangeable<T>
{
    /// <summary>Applies a change at once. A deferred one is told when the result is disposed, each time; no change gives a null result.</summary>
    ActionDisposable Change(IInventoryItemChangedArg<T> arg, bool deferred);
}
