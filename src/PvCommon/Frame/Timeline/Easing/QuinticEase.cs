namespace PvCommon.Timeline;

public sealed class QuinticEase(EasingMode mode = EasingMode.EaseIn) : EasingFunction(mode)
{
    public override EasingFunctionType Discriminator => EasingFunctionType.QuinticEase;

    public override float Function(float t) => t * t * t * t * t;
}
