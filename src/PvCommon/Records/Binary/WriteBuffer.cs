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

    public void Write(ReadOnlySpan<char> text, Encoding encoding) => encoding.GetBytes(text, Claim(encoding.GetByteCount(text)));

    /// <summary>Room that counts as written and that the caller fills at once.</summary>
    public Span<byte> Claim(int size)
    {
        _buffer.Extend(size);
        return _buffer.Items.AsSpan(_buffer.Count - size, size);
    }

    public void Dispose() => _buffer.Dispose();
}
