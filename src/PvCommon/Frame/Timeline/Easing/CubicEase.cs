/*
 * Eases with the third power: t = 0.5 gives 0.125.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

[Record]
[Kind((int)EasingFunctionType.CubicEase)]
public sealed partial class CubicEase : EasingFunction
{
    public override float Function(float t) => t * t * t;
}
