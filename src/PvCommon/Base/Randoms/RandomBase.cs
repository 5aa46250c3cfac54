namespace PvCommon.Randoms;

/// <summary>
/// Draws numbers by fixed arithmetic over one 32-bit draw. Each operation takes exactly one draw, also for an empty
/// range, because saved runs and replays recompute everything from the same sequence.
/// </summary>
public abstract class RandomBase
{
    /// <summary>The number of bytes that <see cref="SaveState"/> writes.</summary>
    public abstract int StateLength { get; }

    public abstract void SaveState(byte[] data, int offset);

    public abstract void LoadState(byte[] data, int offset);

    public abstract uint NextUInt();

    /// <summary>A number from 0 to below 1.</summary>
    public virtual double NextDouble() => NextUInt() * (1.0 / (1L << 32));

    /// <summary>A bound of 0 gives the raw draw.</summary>
    public virtual uint NextUInt(uint maxExclusive) => Reduce(NextUInt(), maxExclusive);

    /// <summary>An empty range gives the raw draw plus the lower bound.</summary>
    public virtual uint NextUInt(uint minInclusive, uint maxExclusive) =>
        Reduce(NextUInt(), maxExclusive - minInclusive) + minInclusive;

    public virtual int Next() => Clip(NextUInt());

    public virtual int Next(int maxExclusive) => Clip(NextUInt((uint)maxExclusive));

    /// <summary>The bounds count as unsigned and the result is never negative: for a negative lower bound, draw from 0 and subtract.</summary>
    public virtual int Next(int minInclusive, int maxExclusive) => Clip(NextUInt((uint)minInclusive, (uint)maxExclusive));

    /// <summary>Maps any draw to a number that is not negative.</summary>
    public static int Clip(uint x) => (int)x switch
    {
        int.MinValue => 0,
        < 0 and var negative => negative + int.MaxValue,
        var number => number,
    };

    public static explicit operator Random(RandomBase random) => new SystemRandomAdapter(random);

    internal static uint Reduce(uint draw, uint range) => range == 0 ? draw : draw % range;
}
