/*
 * Forwards draws to the wrapped generator, so both advance one shared sequence. Ranges follow the
 * rules of RandomBase, not the platform's: Next(0) gives a clipped raw draw instead of 0. Filling
 * byte buffers is refused.
 */
namespace PvCommon.Randoms;

/// <summary>Presents a generator of ours where the platform's is asked for.</summary>
public sealed class SystemRandomAdapter(RandomBase rand) : Random
{
    public override int Next() => rand.Next();

    public override int Next(int maxValue) => rand.Next(maxValue);

    public override int Next(int minValue, int maxValue) => rand.Next(minValue, maxValue);

    public override double NextDouble() => rand.NextDouble();

    public override void NextBytes(byte[] buffer) => throw new NotSupportedException();

    public override void NextBytes(Span<byte> buffer) => throw new NotSupportedException();

    protected override double Sample() => rand.NextDouble();
}
