namespace PvCommon.Timeline;

/// <summary>Swings out from its start; it begins and ends at 0.</summary>
public sealed class ElasticEase(EasingMode mode = EasingMode.EaseIn) : EasingFunction(mode)
{
    private const float Period = 0.3f;

    public override EasingFunctionType Discriminator => EasingFunctionType.ElasticEase;

    public override float Function(float t) =>
        t is 0 or 1 ? 0 : (float)(Math.Sin(2 * Math.PI * t / Period) * Math.Pow(2, -10 * t));
}
