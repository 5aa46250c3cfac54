using GeneratedCommon;

namespace PvCommon.Timeline;

/// <summary>Swings out from its start; it begins and ends at 0.</summary>
[Record]
[Kind((int)EasingFunctionType.ElasticEase)]
public sealed partial class ElasticEase : EasingFunction
{
    private const float Period = 0.3f;

    public override float Function(float t) =>
        t is 0 or 1 ? 0 : (float)(Math.Sin(2 * Math.PI * t / Period) * Math.Pow(2, -10 * t));
}
