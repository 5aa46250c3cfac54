namespace PvCommon.Timeline;

public sealed class QuadraticEase(EasingMode mode = EasingMode.EaseIn) : EasingFunction(mode)
{
    public override EasingFunctionType Discriminator => EasingFunctionType.QuadraticEase;

    public override float Function(float t) => t * t;
}
