/*
 * Holds the number being edited, which starts at the RangedValue's own value and moves in steps.
 */
namespace Pelvane.Gloamvale.Development;

/// <summary>A number while it is edited.</summary>
public sealed class DebugRangeEditorContentModel(RangedValue rangedValue)
{
    public RangedValue RangedValue { get; } = rangedValue;

    public int Value { get; private set; } = rangedValue.Value;

    public void UpdateValue(int step)
    {
        // With a maximum of 100, a step of 10 from 95 ends at 100.
        Value = Math.Clamp(Value + step, RangedValue.MinValue, RangedValue.MaxValue);
        RangedValue.ValueChangedCallback?.Invoke(Value);
    }
}
