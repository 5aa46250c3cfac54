using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using GeneratedCommon.Reflection;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Takes bytes from the front of a range, and keeps count of how much room and depth they may still ask for.</summary>
public ref struct ReadBuffer(ReadOnlySpan<byte> bytes)
{
    private int _elementsLeft = bytes.Length;
    private int _depth;

    /// <summary>From <paramref name="offset"/> up to, but without, <paramref name="last"/>.</summary>
    public ReadBuffer(byte[]? array, int offset, int last)
        : this(array.AsSpan(offset, last - offset))
    {
    }

    /// <summary>What is left.</summary>
    public ReadOnlySpan<byte> Array { readonly get; private set; } = bytes;

    public readonly bool IsEmpty => Array.IsEmpty;

    /// <summary>Says that the input has ended too early.</summary>
    public static T ThrowFormatException<T>() => throw new FormatException("The data end in the middle of a value.");

    public readonly byte PeekByte() => Array is [var next, ..] ? next : ThrowFormatException<byte>();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public byte ReadByte()
    {
        var next = PeekByte();
        Array = Array[1..];
        return next;
    }

    public T Read<T>()
        where T : unmanaged => MemoryMarshal.Read<T>(Take(Unsafe.SizeOf<T>()));

    public ushort ReadUInt16() => Read<ushort>();

    public uint ReadUInt32() => Read<uint>();

    public ulong ReadUInt64() => Read<ulong>();

    public short ReadInt16() => Read<short>();

    public int ReadInt32() => Read<int>();

    public long ReadInt64() => Read<long>();

    public float ReadSingle() => Read<float>();

    public double ReadDouble() => Read<double>();

    /// <param name="length">In bytes; an odd last one is dropped.</param>
    public string ReadString(int length) => new(MemoryMarshal.Cast<byte, char>(Take(length)));

    public byte[] ReadBytes(int length) => Take(length).ToArray();

    /// <inheritdoc cref="GeneratedCommon.Serialization.Binary.ReadBuffer.CheckCount"/>
    public int CheckCount(int count)
    {
        _elementsLeft = Math.Min(_elementsLeft, Array.Length);
        _elementsLeft -= (uint)count <= (uint)_elementsLeft
            ? count
            : throw new FormatException($"The data announce {count} elements, but at most {_elementsLeft} can follow.");
        return count;
    }

    /// <summary>Comes before the parts of a value, so that values in values can't use up the stack.</summary>
    public void Enter()
    {
        if (++_depth > ComplexTypeInfo.MaxDepth)
        {
            throw new FormatException("The values lie too deep in each other.");
        }
    }

    public void Leave() => _depth--;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private ReadOnlySpan<byte> Take(int length)
    {
        var taken = Array[..length];
        Array = Array[length..];
        return taken;
    }
}
