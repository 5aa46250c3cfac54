using GeneratedCommon;

namespace PvCommon.Timeline;

/// <summary>A curve that bends the even progress of an animation.</summary>
[Record, Fast]
[Family(
    typeof(BackEase),
    typeof(BounceEase),
    typeof(CircleEase),
    typeof(ElasticEase),
    typeof(ExponentialEase),
    typeof(PowerEase),
    typeof(QuadraticEase),
    typeof(CubicEase),
    typeof(QuarticEase),
    typeof(QuinticEase),
    typeof(SineEase),
    typeof(Steps),
    Discriminator = typeof(EasingFunctionType))]
public abstract partial class EasingFunction
{
    [Field(0)]
    public EasingMode Mode { get; set; }

    /// <summary>The eased progress for an even progress from 0 to 1.</summary>
    public float Ease(float p) => Mode switch
    {
        EasingMode.EaseIn => Function(p),
        EasingMode.EaseOut => 1 - Function(1 - p),
        EasingMode.EaseInOut when p <= 0.5f => Function(2 * p) * 0.5f,
        EasingMode.EaseInOut => (2 - Function(2 * (1 - p))) * 0.5f,
        _ => p,
    };

    /// <summary>The curve itself, as it eases in.</summary>
    public abstract float Function(float t);
}
