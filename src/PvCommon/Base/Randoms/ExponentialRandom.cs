/*
 * Makes exponential numbers by scaling the negative logarithm of a uniform draw: average 10 and
 * draw 0.5 give about 6.93. The saved state is the average in 8 bytes, followed by the state of
 * the uniform generator.
 */
using System.Buffers.Binary;

namespace PvCommon.Randoms;

/// <summary>Exponentially distributed numbers around an average.</summary>
public sealed class ExponentialRandom(double average, RandomBase uniform) : DistributionRandom(uniform)
{
    private double _average = average;

    public ExponentialRandom(double average, uint seed)
        : this(average, new XorshiftRandom(seed))
    {
    }

    public ExponentialRandom(double average)
        : this(average, new XorshiftRandom())
    {
    }

    public override int StateLength => sizeof(double) + Uniform.StateLength;

    public override double NextDouble() => -_average * Math.Log(Uniform.NextDouble());

    public override void SaveState(byte[] data, int offset)
    {
        // The slice spans both parts, so a buffer that is too short fails before anything is
        // written.
        BinaryPrimitives.WriteDoubleLittleEndian(data.AsSpan(offset, StateLength), _average);
        Uniform.SaveState(data, offset + sizeof(double));
    }

    public override void LoadState(byte[] data, int offset)
    {
        var state = data.AsSpan(offset, StateLength);
        // The uniform generator loads first because it may reject its bytes; the average is then
        // still the old one.
        Uniform.LoadState(data, offset + sizeof(double));
        _average = BinaryPrimitives.ReadDoubleLittleEndian(state);
    }
}
