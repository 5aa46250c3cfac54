/*
 * Eases with the fifth power: t = 0.5 gives 0.03125.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

[Record]
[Kind((int)EasingFunctionType.QuinticEase)]
public sealed partial class QuinticEase : EasingFunction
{
    public override float Function(float t) => t * t * t * t * t;
}
