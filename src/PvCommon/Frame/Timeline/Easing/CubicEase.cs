namespace PvCommon.Timeline;

public sealed class CubicEase(EasingMode mode = EasingMode.EaseIn) : EasingFunction(mode)
{
    public override EasingFunctionType Discriminator => EasingFunctionType.CubicEase;

    public override float Function(float t) => t * t * t;
}
