namespace PvCommon.Timeline;

/// <summary>A curve that bends the even progress of an animation.</summary>
public abstract class EasingFunction(EasingMode mode = EasingMode.EaseIn)
{
    public EasingMode Mode { get; set; } = mode;

    public abstract EasingFunctionType Discriminator { get; }

    /// <summary>A curve with its default settings; an unknown kind gives a <see cref="BackEase"/>.</summary>
    public static EasingFunction New(EasingFunctionType disc) => disc switch
    {
        EasingFunctionType.BounceEase => new BounceEase(),
        EasingFunctionType.CircleEase => new CircleEase(),
        EasingFunctionType.ElasticEase => new ElasticEase(),
        EasingFunctionType.ExponentialEase => new ExponentialEase(),
        EasingFunctionType.PowerEase => new PowerEase(),
        EasingFunctionType.QuadraticEase => new QuadraticEase(),
        EasingFunctionType.CubicEase => new CubicEase(),
        EasingFunctionType.QuarticEase => new QuarticEase(),
        EasingFunctionType.QuinticEase => new QuinticEase(),
        EasingFunctionType.SineEase => new SineEase(),
        EasingFunctionType.Steps => new Steps(),
        _ => new BackEase(),
    };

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
