namespace PvCommon.Timeline;

public sealed class ExponentialEase(EasingMode mode = EasingMode.EaseIn, float? exponent = null) : EasingFunction(mode)
{
    public const float DefaultExponent = 2;

    public float Exponent
    {
        get => ExponentInternal ?? DefaultExponent;
        set => ExponentInternal = value;
    }

    public override EasingFunctionType Discriminator => EasingFunctionType.ExponentialEase;

    internal float? ExponentInternal { get; set; } = exponent;

    // Towards an exponent of 0 the curve becomes the straight line.
    public override float Function(float t) =>
        Exponent == 0 ? t : (float)((Math.Exp(Exponent * t) - 1) / (Math.Exp(Exponent) - 1));
}
