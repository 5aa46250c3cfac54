namespace PvCommon.Timeline;

/// <summary>Switches its value once the progress has passed the threshold.</summary>
public sealed class ThresholdAnimation<T> : ValueAnimation<T>
{
    public float Threshold { get; set; } = 0.5f;

    public override T Value => Progress > Threshold ? To : From;
}
