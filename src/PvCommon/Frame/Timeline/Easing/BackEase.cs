namespace PvCommon.Timeline;

/// <summary>Steps back before it goes forward.</summary>
public sealed class BackEase(EasingMode mode = EasingMode.EaseIn, float? amplitude = null) : EasingFunction(mode)
{
    public const float DefaultAmplitude = 1;

    public float Amplitude
    {
        get => AmplitudeInternal ?? DefaultAmplitude;
        set => AmplitudeInternal = value;
    }

    public override EasingFunctionType Discriminator => EasingFunctionType.BackEase;

    internal float? AmplitudeInternal { get; set; } = amplitude;

    public override float Function(float t) => (float)((t * t * t) - (Amplitude * t * Math.Sin(Math.PI * t)));
}
