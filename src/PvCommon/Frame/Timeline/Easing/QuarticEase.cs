namespace PvCommon.Timeline;

public sealed class QuarticEase(EasingMode mode = EasingMode.EaseIn) : EasingFunction(mode)
{
    public override EasingFunctionType Discriminator => EasingFunctionType.QuarticEase;

    public override float Function(float t) => t * t * t * t;
}
