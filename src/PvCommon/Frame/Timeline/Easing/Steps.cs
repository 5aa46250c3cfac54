/*
 * Replaces even progress with equal-width steps whose heights are spread from 0 to 1.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

/// <summary>Jumps from level to level; with a single one it is at 1 from the start.</summary>
[Record(Constructor = false)]
[Kind((int)EasingFunctionType.Steps)]
public sealed partial class Steps : EasingFunction
{
    public const int DefaultStepCount = 1;

    public Steps(EasingMode mode, int? stepCount = null)
        : base(mode) => StepCountInternal = stepCount;

    /// <summary>
    /// Goes through the property, so a count below 1 throws.
    /// </summary>
    public Steps(int stepCount)
        : this() => StepCount = stepCount;

    public int StepCount
    {
        get => StepCountInternal ?? DefaultStepCount;
        set
        {
            ArgumentOutOfRangeException.ThrowIfLessThan(value, 1);
            StepCountInternal = value;
        }
    }

    [Field(1, Name = "step_count")]
    internal int? StepCountInternal { get; set; }

    public override float Function(float t)
    {
        // A single step has to be handled apart, as the height below divides by StepCount - 1.
        if (StepCount == 1)
        {
            return 1;
        }

        // With 4 steps, t = 0.5 is level 2 and gives 2/3.
        var level = (int)(t / (1f / StepCount));
        // At t = 1 the level is 4, which would give 4/3 without the cap.
        return Math.Min(1, level * (1f / (StepCount - 1)));
    }
}
