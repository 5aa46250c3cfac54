namespace Quarn;

/// <summary>Where a clip stands, in seconds, and how fast it plays; a negative speed plays it back.</summary>
public sealed class AnimationClipState(string name, float length, Action<float> apply)
{
    public string Name { get; } = name;

    public float Length { get; } = length;

    public float Time { get; set; }

    public float Speed { get; set; } = 1;

    internal bool HasEnded => Time == (Speed < 0 ? 0 : Length);

    /// <summary>Shows the clip at its time.</summary>
    public void Sample() => apply(Time);
}
