/*
 * Follows a quarter circle: t = 0.6 gives 1 - 0.8 = 0.2.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

[Record]
[Kind((int)EasingFunctionType.CircleEase)]
public sealed partial class CircleEase : EasingFunction
{
    public override float Function(float t) => (float)(1 - Math.Sqrt(1 - t * t));
}
