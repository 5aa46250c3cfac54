using System.Collections;
using System.Text;
using GeneratedCommon.Collections;

namespace GeneratedCommon.Text;

/// <summary>A view of UTF-8 bytes that somebody else owns.</summary>
public readonly partial struct Utf8String(ArraySegment<byte> buffer) : IEquatable<Utf8String>, IEnumerable<byte>
{
    /// <summary>Every code point that counts as white space, in ascending order.</summary>
    private static readonly uint[] SortedWhitespaceCodePoints =
    [
        0x9, 0xA, 0xB, 0xC, 0xD, 0x20, 0x85, 0xA0, 0x1680, 0x2000, 0x2001, 0x2002, 0x2003, 0x2004, 0x2005, 0x2006, 0x2007, 0x2008, 0x2009,
        0x200A, 0x2028, 0x2029, 0x202F, 0x205F, 0x3000, 0xFEFF,
    ];

    public Utf8String(byte[] array, int offset, int count)
        : this(new ArraySegment<byte>(array, offset, count))
    {
    }

    public Utf8String(byte[]? array)
        : this(array is null ? default : new ArraySegment<byte>(array))
    {
    }

    public Utf8String(string text)
        : this(Encoding.UTF8.GetBytes(text))
    {
    }

    public ArraySegment<byte> Buffer { get; } = buffer;

    public int Length => Buffer.Count;

    public int CodePointLength => Utf8Decoder.GetLength(Buffer);

    public CodePointEnumerable CodePoints => new(Buffer);

    public byte this[int index] => Buffer[index];

    public static bool operator ==(Utf8String left, Utf8String right) => left.Equals(right);

    public static bool operator !=(Utf8String left, Utf8String right) => !left.Equals(right);

    public static bool IsWhitespace(uint codePoint) => Array.BinarySearch(SortedWhitespaceCodePoints, codePoint) >= 0;

    /// <summary>The rest from an index on.</summary>
    public Utf8String Substring(int index) => Substring(index, Length - index);

    public Utf8String Substring(int index, int length)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfNegative(length);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(index, Length - length);
        return length == 0 ? default : new(Buffer.Slice(index, length));
    }

    public Utf8String TrimStart()
    {
        var walk = CodePoints.GetEnumerator();
        while (walk.MoveNext())
        {
            if (!IsWhitespace(walk.Current))
            {
                break;
            }
        }

        return Substring(walk.PositionInCodeUnits);
    }

    // A segment without an array refuses to be walked.
    public ArraySegment<byte>.Enumerator GetEnumerator() => (Buffer.Array is null ? ArraySegment<byte>.Empty : Buffer).GetEnumerator();

    IEnumerator<byte> IEnumerable<byte>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public bool Equals(Utf8String other) => Buffer.AsSpan().SequenceEqual(other.Buffer);

    public bool Equals(string? text) => text is not null && (Buffer.Array ?? []).SequenceEqual(Buffer.Offset, Buffer.Count, text);

    public override bool Equals(object? obj) => obj is Utf8String other ? Equals(other) : Equals(obj as string);

    public override int GetHashCode() => FarmHash.GetHashCode(Buffer);

    public override string? ToString() => Buffer.Array is null ? null : Encoding.UTF8.GetString(Buffer);
}
