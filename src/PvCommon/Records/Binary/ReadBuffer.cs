using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace GeneratedCommon.Serialization.Binary;

/// <summary>A place in the input; every read checks that the input still holds what it wants.</summary>
public struct ReadBuffer(byte[] array, int offset, int last)
{
    public ReadBuffer(ArraySegment<byte> data)
        : this(data.Array ?? [], data.Offset, data.Offset + data.Count)
    {
    }

    /// <summary>How many elements can still be announced.</summary>
    private int _elementsLeft = last - offset;

    public byte[] Array { get; } = array;

    /// <summary>The position of the next byte.</summary>
    public int Offset { get; private set; } = offset;

    /// <summary>The position behind the last byte.</summary>
    public int Last { get; } = last;

    public readonly int Left => Last - Offset;

    public readonly bool IsEmpty => Offset == Last;

    public byte ReadByte()
    {
        if (Offset >= Last)
        {
            ThrowTooShort(1);
        }

        return Array[Offset++];
    }

    public short ReadInt16() => BinaryPrimitives.ReadInt16BigEndian(Read(2));

    public ushort ReadUInt16() => BinaryPrimitives.ReadUInt16BigEndian(Read(2));

    public int ReadInt32() => BinaryPrimitives.ReadInt32BigEndian(Read(4));

    public uint ReadUInt32() => BinaryPrimitives.ReadUInt32BigEndian(Read(4));

    public long ReadInt64() => BinaryPrimitives.ReadInt64BigEndian(Read(8));

    public ulong ReadUInt64() => BinaryPrimitives.ReadUInt64BigEndian(Read(8));

    public float ReadSingle() => BinaryPrimitives.ReadSingleBigEndian(Read(4));

    public double ReadDouble() => BinaryPrimitives.ReadDoubleBigEndian(Read(8));

    public string ReadString(Encoding encoding, int length) => encoding.GetString(Read(length));

    public byte[] ReadBytes(int length) => Read(length).ToArray();

    /// <summary>Refuses a count that the rest of the input can't hold, before anyone makes room for it.</summary>
    /// <remarks>
    /// Each element takes at least one byte that belongs to no other, also when its array is itself an element. So once n
    /// elements are announced, n bytes of the rest are theirs, and only the others can hold further ones. Comparing each count
    /// with the rest alone would let arrays in arrays claim the same bytes again and again, and memory each time.
    /// </remarks>
    public int CheckCount(int count)
    {
        _elementsLeft = Math.Min(_elementsLeft, Left);
        if ((uint)count > (uint)_elementsLeft)
        {
            throw new FormatException($"The data announce {(uint)count} elements before byte {Offset}, but at most {_elementsLeft} can follow.");
        }

        _elementsLeft -= count;
        return count;
    }

    private ReadOnlySpan<byte> Read(int length)
    {
        if ((uint)length > (uint)Left)
        {
            ThrowTooShort(length);
        }

        var bytes = Array.AsSpan(Offset, length);
        Offset += length;
        return bytes;
    }

    /// <summary>Apart from the reads, so that these stay small enough to be inlined.</summary>
    [DoesNotReturn]
    private readonly void ThrowTooShort(int length) =>
        throw new FormatException($"The data end at byte {Last}, but a value at byte {Offset} needs {(uint)length} more.");
}
