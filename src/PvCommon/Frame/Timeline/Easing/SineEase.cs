/*
 * Eases along a quarter sine wave: t = 0.5 gives about 0.29.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

[Record]
[Kind((int)EasingFunctionType.SineEase)]
public sealed partial class SineEase : EasingFunction
{
    public override float Function(float t) => (float)(1 - Math.Sin((1 - t) * Math.PI / 2));
}
