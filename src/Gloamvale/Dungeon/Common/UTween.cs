namespace InGame;

/// <summary>Moves values along curves.</summary>
public static class UTween
{
    private const float Overshoot = 1.70158f;
    private const float Period = 0.3f;

    // Curves that swing beyond their ends swing further where both halves share the time.
    private const float OvershootInOut = Overshoot * 1.525f;
    private const float PeriodInOut = 0.45f;

    /// <summary>The value at a time from 0 to 1; times outside count as the nearer end.</summary>
    public static float Ease(EaseType easeType, float beginVal, float endVal, float t)
    {
        if (beginVal == endVal)
            return beginVal;

        var curve = GetCurve(easeType);
        var u = Math.Clamp(t, 0, 1);
        var share = ((int)easeType % 3) switch
        {
            0 => curve(u),
            1 => 1 - curve(1 - u),
            _ when u < 0.5f => curve(2 * u) / 2,
            _ => 1 - (curve(2 * (1 - u)) / 2),
        };
        return beginVal + ((endVal - beginVal) * share);
    }

    /// <summary>The form that is slow at the start; the other two are its mirror images.</summary>
    private static Func<float, float> GetCurve(EaseType easeType) => easeType switch
    {
        <= EaseType.InOutQuad => u => u * u,
        <= EaseType.InOutCubic => u => u * u * u,
        <= EaseType.InOutQuart => u => u * u * u * u,
        <= EaseType.InOutQuint => u => u * u * u * u * u,
        <= EaseType.InOutSine => u => 1 - MathF.Cos(u * MathF.PI / 2),
        <= EaseType.InOutExpo => u => u == 0 ? 0 : MathF.Pow(2, 10 * (u - 1)),
        <= EaseType.InOutCirc => u => 1 - MathF.Sqrt(1 - (u * u)),
        EaseType.InOutElastic => u => Swing(u, PeriodInOut),
        <= EaseType.InOutElastic => u => Swing(u, Period),
        EaseType.InOutBack => u => PullBack(u, OvershootInOut),
        <= EaseType.InOutBack => u => PullBack(u, Overshoot),
        <= EaseType.InOutBounce => u => 1 - Bounce(1 - u),
        _ => throw new ArgumentException($"There is no curve {easeType}.", nameof(easeType)),
    };

    private static float Swing(float u, float period) =>
        u is 0 or 1 ? u : -MathF.Pow(2, 10 * (u - 1)) * MathF.Sin((u - 1 - (period / 4)) * 2 * MathF.PI / period);

    private static float PullBack(float u, float overshoot) => u * u * (((overshoot + 1) * u) - overshoot);

    private static float Bounce(float u)
    {
        const float Steepness = 7.5625f;
        var (middle, height) = u switch
        {
            < 1 / 2.75f => (0, 0),
            < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        return (Steepness * (u - middle) * (u - middle)) + height;
    }
}
