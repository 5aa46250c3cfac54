using System.Buffers;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using GeneratedCommon.Collections;
using GeneratedCommon.Text;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Appends bytes, as they lie in memory, to an array of the shared pool. Pass it by reference: a copy would return that array again.</summary>
public struct WriteBuffer(int capacity) : IDisposable
{
    private byte[] _array = ArrayPool<byte>.Shared.Rent(capacity);
    private int _count;

    /// <summary>Valid until the next write.</summary>
    public readonly ArraySegment<byte> Written => new(_array, 0, _count);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Write<T>(T value)
        where T : unmanaged => MemoryMarshal.Write(Append(Unsafe.SizeOf<T>()), in value);

    public void Write(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Append(bytes.Length));

    /// <summary>Two bytes for each code unit, without a length.</summary>
    public void Write(string s) => Write(MemoryMarshal.AsBytes(s.AsSpan()));

    public void Write(Utf8String s) => Write((ReadOnlySpan<byte>)s.Buffer);

    /// <summary>Hands the array over. It goes back to the pool when the receiver disposes it.</summary>
    public PoolMemory GetMemory()
    {
        var memory = new PoolMemory(_array, _count, ArrayPool<byte>.Shared);
        (_array, _count) = ([], 0);
        return memory;
    }

    public void Dispose() => GetMemory().Dispose();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Span<byte> Append(int length)
    {
        if (length > _array.Length - _count)
        {
            Grow(length);
        }

        var room = _array.AsSpan(_count, length);
        _count += length;
        return room;
    }

    private void Grow(int length)
    {
        var larger = ArrayPool<byte>.Shared.Rent(checked(_array.Length + Math.Max(_array.Length, length)));
        Written.CopyTo(larger);
        ArrayPool<byte>.Shared.Return(_array);
        _array = larger;
    }
}
