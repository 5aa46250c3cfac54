/*
 * Eases along an exponential curve, scaled to run from 0 to 1. With the default exponent, t = 0.5
 * gives about 0.27; a negative exponent bends the curve above the straight line instead.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

[Record(Constructor = false)]
[Kind((int)EasingFunctionType.ExponentialEase)]
public sealed partial class ExponentialEase : EasingFunction
{
    public const float DefaultExponent = 2;

    public ExponentialEase(EasingMode mode, float? exponent = null)
        : base(mode) => ExponentInternal = exponent;

    public float Exponent
    {
        get => ExponentInternal ?? DefaultExponent;
        set => ExponentInternal = value;
    }

    /// <summary>
    /// Null means that no exponent was given, which stays distinct from an explicit 2.
    /// </summary>
    [Field(1, Name = "exponent")]
    internal float? ExponentInternal { get; set; }

    // Towards an exponent of 0 the curve becomes the straight line.
    public override float Function(float t) =>
        Exponent == 0 ? t : (float)((Math.Exp(Exponent * t) - 1) / (Math.Exp(Exponent) - 1));
}
