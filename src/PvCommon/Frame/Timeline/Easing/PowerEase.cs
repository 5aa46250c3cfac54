namespace PvCommon.Timeline;

public sealed class PowerEase(EasingMode mode = EasingMode.EaseIn, double? power = null) : EasingFunction(mode)
{
    public const double DefaultPower = 2;

    public double Power
    {
        get => PowerInternal ?? DefaultPower;
        set => PowerInternal = value;
    }

    public override EasingFunctionType Discriminator => EasingFunctionType.PowerEase;

    internal double? PowerInternal { get; set; } = power;

    public override float Function(float t) => (float)Math.Pow(t, Power);
}
