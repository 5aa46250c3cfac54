/*
 * Eases with the fourth power: t = 0.5 gives 0.0625.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

[Record]
[Kind((int)EasingFunctionType.QuarticEase)]
public sealed partial class QuarticEase : EasingFunction
{
    public override float Function(float t) => t * t * t * t;
}
