using GeneratedCommon;

namespace PvCommon.Timeline;

/// <summary>A ball's way up to 1, with smaller and smaller bounces before it stays there.</summary>
[Record]
[Kind((int)EasingFunctionType.BounceEase)]
public sealed partial class BounceEase : EasingFunction
{
    private const float Steepness = 7.5625f;

    public override float Function(float t) => t switch
    {
        < 0.363636f => Arc(t, 0, 0),
        < 0.727272f => Arc(t, 0.545454f, 0.75f),
        < 0.90909f => Arc(t, 0.818181f, 0.9375f),
        _ => Arc(t, 0.9545454f, 0.984375f),
    };

    private static float Arc(float t, float middle, float lowest) => Steepness * (t - middle) * (t - middle) + lowest;
}
