namespace MapGenerator;

/// <summary>The seeded subtractive generator that lays out floors. Stored seeds rebuild floors from its exact sequence.</summary>
public sealed class SubtractiveRandom
{
    private const int Largest = int.MaxValue;
    private const int SeedConstant = 161803398;

    private readonly int[] _state = new int[56];
    private int _first;
    private int _second = 21;

    public SubtractiveRandom(int seed)
    {
        unchecked
        {
            var value = SeedConstant - (seed == int.MinValue ? Largest : Math.Abs(seed));
            _state[55] = value;
            var next = 1;
            for (var i = 1; i < 55; i++)
            {
                var index = 21 * i % 55;
                _state[index] = next;
                next = WrapNegative(value - next);
                value = _state[index];
            }

            for (var round = 0; round < 4; round++)
            {
                for (var i = 1; i < 56; i++)
                {
                    _state[i] = WrapNegative(_state[i] - _state[1 + (i + 30) % 55]);
                }
            }
        }
    }

    /// <summary>A number from 0 to below 1.</summary>
    public double NextDouble() => Sample() * (1.0 / Largest);

    public int Next(int maxExclusive)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(maxExclusive);
        return (int)(NextDouble() * maxExclusive);
    }

    /// <summary>An empty range gives its bound, and still takes its draw.</summary>
    public int Next(int minInclusive, int maxExclusive)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(minInclusive, maxExclusive);
        var range = (long)maxExclusive - minInclusive;
        return (int)(minInclusive + (long)((range <= Largest ? NextDouble() : NextDoubleForLargeRange()) * range));
    }

    private static int WrapNegative(int value) => value < 0 ? value + Largest : value;

    private double NextDoubleForLargeRange()
    {
        var sample = Sample();
        if (Sample() % 2 == 0)
        {
            sample = -sample;
        }

        return (sample + (Largest - 1.0)) / (2.0 * Largest - 1);
    }

    private int Sample()
    {
        if (++_first == 56)
        {
            _first = 1;
        }

        if (++_second == 56)
        {
            _second = 1;
        }

        var sample = unchecked(_state[_first] - _state[_second]);
        if (sample == Largest)
        {
            sample--;
        }

        return _state[_first] = WrapNegative(sample);
    }
}
