/*
 * Numbers the curves; each curve class carries its number in Kind, and EasingFunction uses the
 * enum as discriminator.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

[Fast]
public enum EasingFunctionType
{
    BackEase = 1,
    BounceEase = 2,
    CircleEase = 3,
    ElasticEase = 4,
    ExponentialEase = 5,
    PowerEase = 6,
    QuadraticEase = 7,
    CubicEase = 8,
    QuarticEase = 9,
    QuinticEase = 10,
    SineEase = 11,
    Steps = 12,
}
