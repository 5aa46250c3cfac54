/*
 * Eases with a cubic curve from which a sine bulge, scaled by Amplitude, is taken away.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

/// <summary>Steps back before it goes forward.</summary>
[Record(Constructor = false)]
[Kind((int)EasingFunctionType.BackEase)]
public sealed partial class BackEase : EasingFunction
{
    public const float DefaultAmplitude = 1;

    public BackEase(EasingMode mode, float? amplitude = null)
        : base(mode) => AmplitudeInternal = amplitude;

    public float Amplitude
    {
        get => AmplitudeInternal ?? DefaultAmplitude;
        set => AmplitudeInternal = value;
    }

    /// <summary>
    /// Null means that no amplitude was given; Amplitude then reads as the default.
    /// </summary>
    [Field(1, Name = "amplitude")]
    internal float? AmplitudeInternal { get; set; }

    /// <summary>
    /// With amplitude 1, t = 0.5 gives 0.125 - 0.5 = -0.375.
    /// </summary>
    public override float Function(float t) => (float)(t * t * t - Amplitude * t * Math.Sin(Math.PI * t));
}
