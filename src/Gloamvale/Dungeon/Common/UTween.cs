/*
 * Computes points on easing curves through delegates with the arguments t, b, c and d. Ease clamps
 * its time, looks the curve up with GetEaseFn and calls it with a duration of 1. The named methods
 * pass a shape to In, Out or InOut, which scale it to the range and mirror it where needed. A
 * shape is a private function that takes progress u from 0 to 1 and gives 0 at the start and 1 at
 * the end, so a new curve needs one shape and three thin wrappers. Nothing here keeps state.
 */
namespace InGame;

/// <summary>Moves values along curves.</summary>
/// <remarks>The named curves take the elapsed time, the first value, the way to the last one, and the duration.</remarks>
public static class UTween
{
    /// <summary>
    /// With this value PullBack dips to about -0.1 near u = 0.42, a tenth of the way, before it
    /// rises to 1.
    /// </summary>
    private const float Overshoot = 1.70158f;
    /// <summary>
    /// Length of one swing as a share of the whole duration.
    /// </summary>
    private const float Period = 0.3f;

    // Curves that swing beyond their ends swing further where both halves share the time.
    private const float OvershootInOut = Overshoot * 1.525f;
    private const float PeriodInOut = 0.45f;

    /// <summary>The value at a time from 0 to 1; times outside count as the nearer end.</summary>
    public static float Ease(EaseType easeType, float beginVal, float endVal, float t) =>
        beginVal == endVal ? beginVal : GetEaseFn(easeType)(Math.Clamp(t, 0, 1), beginVal, endVal - beginVal, 1);

    /// <summary>
    /// The function returned doesn't clamp as Ease does: callers keep t between 0 and d and d above
    /// zero, since t / d goes straight into the shape. An unlisted type throws here, but Ease with
    /// equal ends returns before it gets this far.
    /// </summary>
    public static Func<float, float, float, float, float> GetEaseFn(EaseType easeType) => easeType switch
    {
        EaseType.InQuad => EaseInQuad,
        EaseType.OutQuad => EaseOutQuad,
        EaseType.InOutQuad => EaseInOutQuad,
        EaseType.InCubic => EaseInCubic,
        EaseType.OutCubic => EaseOutCubic,
        EaseType.InOutCubic => EaseInOutCubic,
        EaseType.InQuart => EaseInQuart,
        EaseType.OutQuart => EaseOutQuart,
        EaseType.InOutQuart => EaseInOutQuart,
        EaseType.InQuint => EaseInQuint,
        EaseType.OutQuint => EaseOutQuint,
        EaseType.InOutQuint => EaseInOutQuint,
        EaseType.InSine => EaseInSine,
        EaseType.OutSine => EaseOutSine,
        EaseType.InOutSine => EaseInOutSine,
        EaseType.InExpo => EaseInExpo,
        EaseType.OutExpo => EaseOutExpo,
        EaseType.InOutExpo => EaseInOutExpo,
        EaseType.InCirc => EaseInCirc,
        EaseType.OutCirc => EaseOutCirc,
        EaseType.InOutCirc => EaseInOutCirc,
        EaseType.InElastic => EaseInElastic,
        EaseType.OutElastic => EaseOutElastic,
        EaseType.InOutElastic => EaseInOutElastic,
        EaseType.InBack => EaseInBack,
        EaseType.OutBack => EaseOutBack,
        EaseType.InOutBack => EaseInOutBack,
        EaseType.InBounce => EaseInBounce,
        EaseType.OutBounce => EaseOutBounce,
        EaseType.InOutBounce => EaseInOutBounce,
        _ => throw new ArgumentException($"There is no curve {easeType}.", nameof(easeType)),
    };

    /// <summary>
    /// The argument c is the distance and not the end: from 10 to 30 in 2 seconds, EaseInQuad(1,
    /// 10, 20, 2) gives 10 + 20 * 0.25 = 15.
    /// </summary>
    public static float EaseInQuad(float t, float b, float c, float d) => In(Quad, t, b, c, d);

    /// <summary>
    /// The same arguments as in the example above give 10 + 20 * (1 - 0.25) = 25, as far from the
    /// end as the other form is from the start.
    /// </summary>
    public static float EaseOutQuad(float t, float b, float c, float d) => Out(Quad, t, b, c, d);

    public static float EaseInOutQuad(float t, float b, float c, float d) => InOut(Quad, t, b, c, d);

    public static float EaseInCubic(float t, float b, float c, float d) => In(Cubic, t, b, c, d);

    public static float EaseOutCubic(float t, float b, float c, float d) => Out(Cubic, t, b, c, d);

    public static float EaseInOutCubic(float t, float b, float c, float d) => InOut(Cubic, t, b, c, d);

    public static float EaseInQuart(float t, float b, float c, float d) => In(Quart, t, b, c, d);

    public static float EaseOutQuart(float t, float b, float c, float d) => Out(Quart, t, b, c, d);

    public static float EaseInOutQuart(float t, float b, float c, float d) => InOut(Quart, t, b, c, d);

    public static float EaseInQuint(float t, float b, float c, float d) => In(Quint, t, b, c, d);

    public static float EaseOutQuint(float t, float b, float c, float d) => Out(Quint, t, b, c, d);

    public static float EaseInOutQuint(float t, float b, float c, float d) => InOut(Quint, t, b, c, d);

    public static float EaseInSine(float t, float b, float c, float d) => In(Sine, t, b, c, d);

    public static float EaseOutSine(float t, float b, float c, float d) => Out(Sine, t, b, c, d);

    public static float EaseInOutSine(float t, float b, float c, float d) => InOut(Sine, t, b, c, d);

    public static float EaseInExpo(float t, float b, float c, float d) => In(Expo, t, b, c, d);

    public static float EaseOutExpo(float t, float b, float c, float d) => Out(Expo, t, b, c, d);

    public static float EaseInOutExpo(float t, float b, float c, float d) => InOut(Expo, t, b, c, d);

    public static float EaseInCirc(float t, float b, float c, float d) => In(Circ, t, b, c, d);

    public static float EaseOutCirc(float t, float b, float c, float d) => Out(Circ, t, b, c, d);

    public static float EaseInOutCirc(float t, float b, float c, float d) => InOut(Circ, t, b, c, d);

    public static float EaseInElastic(float t, float b, float c, float d) => In(Elastic, t, b, c, d);

    public static float EaseOutElastic(float t, float b, float c, float d) => Out(Elastic, t, b, c, d);

    public static float EaseInOutElastic(float t, float b, float c, float d) => InOut(ElasticInOut, t, b, c, d);

    public static float EaseInBack(float t, float b, float c, float d) => In(Back, t, b, c, d);

    public static float EaseOutBack(float t, float b, float c, float d) => Out(Back, t, b, c, d);

    public static float EaseInOutBack(float t, float b, float c, float d) => InOut(BackInOut, t, b, c, d);

    public static float EaseInBounce(float t, float b, float c, float d) => In(Bounce, t, b, c, d);

    public static float EaseOutBounce(float t, float b, float c, float d) => Out(Bounce, t, b, c, d);

    public static float EaseInOutBounce(float t, float b, float c, float d) => InOut(Bounce, t, b, c, d);

    // Each curve is written as it starts slowly; the other forms are its mirror images.
    private static float In(Func<float, float> curve, float t, float b, float c, float d) => b + c * curve(t / d);

    /// <summary>
    /// Turns the shape by half a turn: it runs backwards in time and is subtracted from 1, so the
    /// slow part comes last.
    /// </summary>
    private static float Out(Func<float, float> curve, float t, float b, float c, float d) => b + c * (1 - curve(1 - t / d));

    /// <summary>
    /// Each half covers half the distance at double speed. For Quad from 0 to 10 with d = 1, t =
    /// 0.25 gives In at 0.5, so 5 * 0.25 = 1.25, and t = 0.75 gives Out at 0.5, so 5 + 5 * 0.75 =
    /// 8.75. Both halves meet at b + c / 2.
    /// </summary>
    private static float InOut(Func<float, float> curve, float t, float b, float c, float d) =>
        t < d / 2 ? In(curve, 2 * t, b, c / 2, d) : Out(curve, 2 * t - d, b + c / 2, c / 2, d);

    private static float Quad(float u) => u * u;

    private static float Cubic(float u) => u * u * u;

    private static float Quart(float u) => u * u * u * u;

    private static float Quint(float u) => u * u * u * u * u;

    private static float Sine(float u) => 1 - MathF.Cos(u * MathF.PI / 2);

    /// <summary>
    /// The power alone would give 2^-10, about 0.001, at the start, so zero is answered apart to
    /// begin exactly at b.
    /// </summary>
    private static float Expo(float u) => u == 0 ? 0 : MathF.Pow(2, 10 * (u - 1));

    /// <summary>
    /// A quarter of a circle: u = 0.6 gives 1 - 0.8 = 0.2. Beyond 1 the root would be of a negative
    /// number and give NaN.
    /// </summary>
    private static float Circ(float u) => 1 - MathF.Sqrt(1 - u * u);

    private static float Elastic(float u) => Swing(u, Period);

    /// <summary>
    /// InOut doubles the speed, so a period of 0.45 here lasts 0.225 of the whole duration.
    /// </summary>
    private static float ElasticInOut(float u) => Swing(u, PeriodInOut);

    private static float Back(float u) => PullBack(u, Overshoot);

    /// <summary>
    /// The larger overshoot dips to about -0.2, which InOut halves to 0.1 of the whole distance,
    /// the same as for Back.
    /// </summary>
    private static float BackInOut(float u) => PullBack(u, OvershootInOut);

    /// <summary>
    /// A sine whose height doubles with each tenth of u. The shift by a quarter period puts a peak
    /// at u = 1, where the value is 1. The ends are answered apart because the formula leaves a
    /// small remainder at 0.
    /// </summary>
    private static float Swing(float u, float period) =>
        u is 0 or 1 ? u : -MathF.Pow(2, 10 * (u - 1)) * MathF.Sin((u - 1 - period / 4) * 2 * MathF.PI / period);

    /// <summary>
    /// Negative while u is below overshoot / (overshoot + 1), and exactly 1 at u = 1.
    /// </summary>
    private static float PullBack(float u, float overshoot) => u * u * ((overshoot + 1) * u - overshoot);

    private static float Bounce(float u)
    {
        // This is 2.75 squared, which makes neighbouring arcs meet at the value 1 on their
        // borders.
        const float Steepness = 7.5625f;
        var rest = 1 - u;
        // Measured back from the landing, each arc has its lowest point at middle, with the value
        // height. For u = 0.5, rest = 0.5 falls in the second arc: 7.5625 * 0.04545² + 0.75 =
        // 0.7656, so the result is about 0.234.
        var (middle, height) = rest switch
        {
            < 1 / 2.75f => (0, 0),
            < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        return 1 - (Steepness * (rest - middle) * (rest - middle) + height);
    }
}
