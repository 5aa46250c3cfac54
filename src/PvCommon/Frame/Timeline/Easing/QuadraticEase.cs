/*
 * Eases with the square: t = 0.5 gives 0.25.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

[Record]
[Kind((int)EasingFunctionType.QuadraticEase)]
public sealed partial class QuadraticEase : EasingFunction
{
    public override float Function(float t) => t * t;
}
