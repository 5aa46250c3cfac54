namespace PvCommon;

/// <summary>The platform's generator, with exponentially distributed real numbers around an average.</summary>
public sealed class ExponentialRandom : Random
{
    private readonly double _average;

    public ExponentialRandom(double average) => _average = average;

    public ExponentialRandom(double average, int seed)
        : base(seed) => _average = average;

    public override double NextDouble() => -_average * Math.Log(base.NextDouble());
}
