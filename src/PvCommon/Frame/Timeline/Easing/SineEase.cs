namespace PvCommon.Timeline;

public sealed class SineEase(EasingMode mode = EasingMode.EaseIn) : EasingFunction(mode)
{
    public override EasingFunctionType Discriminator => EasingFunctionType.SineEase;

    public override float Function(float t) => (float)(1 - Math.Sin((1 - t) * Math.PI / 2));
}
