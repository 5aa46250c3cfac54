using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using GeneratedCommon.Collections;

namespace GeneratedCommon.Serialization.Binary;

/// <summary>The growing output of a serializer, in rented arrays.</summary>
public sealed class WriteBuffer(int capacity) : IDisposable
{
    private readonly PooledResizableArray _buffer = new(capacity);

    /// <summary>The written bytes themselves, valid until the next write.</summary>
    public ArraySegment<byte> Full => _buffer.Full;

    public void Write(byte value) => _buffer.Add(value);

    public void Write(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Claim(bytes.Length));

    public void Write(byte[] bytes, int offset, int length) => Write(bytes.AsSpan(offset, length));

    /// <summary>Writes the number's own bytes, in this machine's order, which no format of ours uses.</summary>
    public void Write<T>(T number)
        where T : unmanaged, INumber<T> =>
        MemoryMarshal.Write(Claim(Unsafe.SizeOf<T>()), in number);

    public void Write(ReadOnlySpan<char> text, Encoding encoding) => encoding.GetBytes(text, Claim(encoding.GetByteCount(text)));

    /// <summary>Room that counts as written and that the caller fills at once.</summary>
    public Span<byte> Claim(int size)
    {
        _buffer.Extend(size);
        return _buffer.Items.AsSpan(_buffer.Count - size, size);
    }

    public void Dispose() => _buffer.Dispose();
}
