namespace PvCommon.Timeline;

/// <summary>Jumps from level to level; with a single one it is at 1 from the start.</summary>
public sealed class Steps(EasingMode mode = EasingMode.EaseIn) : EasingFunction(mode)
{
    public const int DefaultStepCount = 1;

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

    public override EasingFunctionType Discriminator => EasingFunctionType.Steps;

    internal int? StepCountInternal { get; set; }

    public override float Function(float t)
    {
        if (StepCount == 1)
        {
            return 1;
        }

        var level = (int)(t / (1f / StepCount));
        return Math.Min(1, level * (1f / (StepCount - 1)));
    }
}
