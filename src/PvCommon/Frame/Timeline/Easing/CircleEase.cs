namespace PvCommon.Timeline;

public sealed class CircleEase(EasingMode mode = EasingMode.EaseIn) : EasingFunction(mode)
{
    public override EasingFunctionType Discriminator => EasingFunctionType.CircleEase;

    public override float Function(float t) => (float)(1 - Math.Sqrt(1 - (t * t)));
}
