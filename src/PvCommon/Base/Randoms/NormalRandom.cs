/*
 * Turns two uniform draws into two normal numbers, returning one and keeping the other in _spare
 * for the next call. A call that finds a spare takes no uniform draws. The spare is therefore part
 * of the saved state: without it, a restored generator would go out of step.
 */
using System.Buffers.Binary;

namespace PvCommon.Randoms;

/// <summary>Gaussian numbers by the polar method, which makes two at a time.</summary>
public sealed class NormalRandom(double mean, double stdDev, RandomBase uniform) : DistributionRandom(uniform)
{
    /// <summary>
    /// Three doubles and a flag fill 25 bytes; SaveState leaves the other 7 as they were in the
    /// buffer.
    /// </summary>
    private const int OwnStateLength = 32;

    private double _mean = mean;
    private double _stdDev = stdDev;
    /// <summary>
    /// Kept before scaling; the mean and deviation are applied when it is handed out.
    /// </summary>
    private double? _spare;

    public NormalRandom(double mean, double stdDev, uint seed)
        : this(mean, stdDev, new XorshiftRandom(seed))
    {
    }

    public NormalRandom(double mean, double stdDev)
        : this(mean, stdDev, new XorshiftRandom())
    {
    }

    public override int StateLength => OwnStateLength + Uniform.StateLength;

    public override double NextDouble()
    {
        if (_spare is { } spare)
        {
            _spare = null;
            return spare * _stdDev + _mean;
        }

        double u, v, s;
        // Only points inside the unit circle and off its centre will do, since the logarithm and
        // division below need s between 0 and 1. The number of uniform draws therefore varies.
        do
        {
            u = 2 * Uniform.NextDouble() - 1;
            v = 2 * Uniform.NextDouble() - 1;
            s = u * u + v * v;
        }
        while (s is >= 1 or 0);

        // For u = v = 0.5, s is 0.5 and scale about 1.665, so both numbers are about 0.83 before
        // scaling.
        var scale = Math.Sqrt(-2 * Math.Log(s) / s);
        _spare = v * scale;
        return u * scale * _stdDev + _mean;
    }

    public override void SaveState(byte[] data, int offset)
    {
        var state = data.AsSpan(offset, StateLength);
        BinaryPrimitives.WriteDoubleLittleEndian(state, _mean);
        BinaryPrimitives.WriteDoubleLittleEndian(state[8..], _stdDev);
        BinaryPrimitives.WriteDoubleLittleEndian(state[16..], _spare ?? 0);
        // The flag tells a real spare of 0 from none.
        state[24] = _spare.HasValue ? (byte)1 : (byte)0;
        Uniform.SaveState(data, offset + OwnStateLength);
    }

    public override void LoadState(byte[] data, int offset)
    {
        var state = data.AsSpan(offset, StateLength);
        // Loaded first because it may throw; this object's own fields are then still unchanged.
        Uniform.LoadState(data, offset + OwnStateLength);
        _mean = BinaryPrimitives.ReadDoubleLittleEndian(state);
        _stdDev = BinaryPrimitives.ReadDoubleLittleEndian(state[8..]);
        _spare = state[24] == 0 ? null : BinaryPrimitives.ReadDoubleLittleEndian(state[16..]);
    }
}
