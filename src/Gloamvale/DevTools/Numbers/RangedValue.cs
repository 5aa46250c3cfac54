namespace Pelvane.Gloamvale.Development;

/// <summary>A number that can be changed within its bounds.</summary>
/// <param name="Label">Stands before the number.</param>
/// <param name="Value">What it starts with.</param>
/// <param name="MinValue">The least.</param>
/// <param name="MaxValue">The greatest.</param>
/// <param name="ValueChangedCallback">Learns the number after every step, also after one that the bounds swallowed.</param>
public readonly record struct RangedValue(string Label, int Value, int MinValue, int MaxValue, Action<int>? ValueChangedCallback);
