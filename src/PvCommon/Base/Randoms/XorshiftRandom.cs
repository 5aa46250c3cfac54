using System.Buffers.Binary;

namespace PvCommon.Randoms;

/// <summary>xorshift128, whose 16 bytes of state are stored with a suspended run.</summary>
public sealed class XorshiftRandom : RandomBase
{
    private const uint InitialX = 123456789;
    private const uint InitialY = 362436069;
    private const uint InitialZ = 521288629;
    private const uint InitialW = 88675123;

    private uint _x;
    private uint _y;
    private uint _z;
    private uint _w;

    public XorshiftRandom(uint seed)
    {
        _x = InitialX;
        _y = (seed << 25) ^ InitialY;
        _z = (seed << 17) ^ InitialZ;
        _w = (seed << 9) ^ InitialW;
    }

    public XorshiftRandom(ulong seed)
    {
        _x = (uint)seed ^ InitialX;
        _y = (uint)(seed >> 8) ^ InitialY;
        _z = (uint)(seed >> 16) ^ InitialZ;
        _w = (uint)(seed >> 24) ^ InitialW;
    }

    /// <summary>Seeds from the clock: generators made in the same tick are identical.</summary>
    public XorshiftRandom()
        : this((ulong)DateTime.Now.Ticks)
    {
    }

    public override int StateLength => 16;

    public override uint NextUInt()
    {
        var t = _x ^ (_x << 11);
        t ^= t >> 8;
        (_x, _y, _z) = (_y, _z, _w);
        return _w = _w ^ (_w >> 19) ^ t;
    }

    public override void SaveState(byte[] data, int offset)
    {
        var state = data.AsSpan(offset, StateLength);
        BinaryPrimitives.WriteUInt32LittleEndian(state, _x);
        BinaryPrimitives.WriteUInt32LittleEndian(state[4..], _y);
        BinaryPrimitives.WriteUInt32LittleEndian(state[8..], _z);
        BinaryPrimitives.WriteUInt32LittleEndian(state[12..], _w);
    }

    /// <exception cref="ArgumentException">The bytes are no state of this generator: too few, or all zero.</exception>
    public override void LoadState(byte[] data, int offset)
    {
        var state = data.AsSpan(offset, StateLength);
        // From zeros every later draw would be 0.
        if (!state.ContainsAnyExcept((byte)0))
        {
            throw new ArgumentException("The saved random state is damaged: all its bytes are zero.", nameof(data));
        }

        _x = BinaryPrimitives.ReadUInt32LittleEndian(state);
        _y = BinaryPrimitives.ReadUInt32LittleEndian(state[4..]);
        _z = BinaryPrimitives.ReadUInt32LittleEndian(state[8..]);
        _w = BinaryPrimitives.ReadUInt32LittleEndian(state[12..]);
    }
}
