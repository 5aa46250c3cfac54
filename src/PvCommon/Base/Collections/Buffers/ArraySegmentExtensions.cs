/*
 * Compares, slices and copies byte arrays, segments and character arrays, mostly by turning them
 * into spans and leaving bounds checks on offsets to those. The comparisons of segments and arrays
 * lead to one generic method, and those with a text encode it to UTF-8 first. Copies check both
 * lengths up front, before anything is written.
 */
using System.Buffers;
using System.Text;

namespace GeneratedCommon.Collections;

public static class ArraySegmentExtensions
{
    /// <summary>
    /// A text of up to 512 bytes is encoded on the stack, and one of 513 or more in a rented array.
    /// </summary>
    private const int StackLimit = 512;

    /// <summary>Bounded by the array only, so it can read past the segment's end.</summary>
    public static byte At(this ArraySegment<byte> segment, int index) => segment.Array![segment.Offset + index];

    public static void Deconstruct<T>(this ArraySegment<T> segment, out T[]? array, out int offset, out int count) =>
        (array, offset, count) = (segment.Array, segment.Offset, segment.Count);

    // The platform's segments have a Slice and a ToArray of their own, which would hide extensions of these names.

    public static ArraySegment<T> Slice<T>(ArraySegment<T> segment, int offset) =>
        Slice(segment, offset, segment.Count - offset);

    /// <summary>Bounded by the array only, so the result can reach past the segment's end.</summary>
    public static ArraySegment<T> Slice<T>(ArraySegment<T> segment, int offset, int count) =>
        new(segment.Array!, segment.Offset + offset, count);

    /// <summary>Null for a segment without an array.</summary>
    public static byte[]? ToArray(ArraySegment<byte> segment) => segment.Array == null ? null : segment.ToArray();

    /// <summary>
    /// The comparer argument picks the overload that puts no constraint on T; null means the type's
    /// default equality. A segment without an array equals an empty one.
    /// </summary>
    public static bool SequenceEqual<T>(this ArraySegment<T> first, ArraySegment<T> second) =>
        MemoryExtensions.SequenceEqual<T>(first, second, null);

    public static bool SequenceEqual(this byte[] first, ArraySegment<byte> second) =>
        new ArraySegment<byte>(first).SequenceEqual(second);

    public static bool SequenceEqual(this ArraySegment<byte> first, byte[] second) =>
        first.SequenceEqual(new ArraySegment<byte>(second));

    /// <summary>
    /// A null array becomes an empty span here, so null equals an empty array. The overloads that
    /// build a segment from an array throw on null instead.
    /// </summary>
    public static bool SequenceEqual(this byte[] first, byte[] second) => first.AsSpan().SequenceEqual(second);

    /// <summary>
    /// A range that leaves its array throws; it does not count as unequal.
    /// </summary>
    public static bool SequenceEqual(this byte[] first, int firstOffset, byte[] second, int secondOffset, int length) =>
        first.AsSpan(firstOffset, length).SequenceEqual(second.AsSpan(secondOffset, length));

    /// <summary>Whether the bytes are the text in UTF-8.</summary>
    public static bool SequenceEqual(this byte[] utf8, string text) => utf8.SequenceEqual(0, utf8.Length, text);

    /// <inheritdoc cref="SequenceEqual(byte[], string)"/>
    public static bool SequenceEqual(this byte[] utf8, int offset, int count, string text)
    {
        // Rejects most mismatches without encoding, and ensures that the encoded text fits the
        // buffer chosen by count below. The count is in bytes, not characters: "é" takes 2, so it
        // can't match a count of 1.
        if (Encoding.UTF8.GetByteCount(text) != count)
        {
            return false;
        }

        var rented = count > StackLimit ? ArrayPool<byte>.Shared.Rent(count) : null;
        var encoded = rented ?? stackalloc byte[StackLimit];
        Encoding.UTF8.GetBytes(text, encoded);
        // The buffer is usually longer than the text, as the stack block has a fixed size and the
        // pool may hand out more than was asked for. Only the first count bytes are meaningful.
        var isEqual = utf8.AsSpan(offset, count).SequenceEqual(encoded[..count]);
        if (rented != null)
        {
            ArrayPool<byte>.Shared.Return(rented);
        }

        return isEqual;
    }

    /// <summary>
    /// The destination may be longer than the source; its remaining bytes keep their values.
    /// </summary>
    public static void Copy(this byte[] source, byte[] destination) => source.Copy(0, destination, 0, source.Length);

    public static void Copy(this byte[] source, int sourceOffset, byte[] destination, int destinationOffset, int length)
    {
        // Compares whole lengths without the offsets. With 10 source bytes, offset 8 and length 4
        // this passes, and AsSpan below throws. Both spans are made before the first byte moves,
        // so a failed copy changes nothing.
        ThrowIfShorter(source.Length, destination.Length, length);
        source.AsSpan(sourceOffset, length).CopyTo(destination.AsSpan(destinationOffset, length));
    }

    public static void Copy(this ReadOnlySpan<byte> source, byte[] destination, int destinationOffset, int length)
    {
        ThrowIfShorter(source.Length, destination.Length, length);
        source[..length].CopyTo(destination.AsSpan(destinationOffset, length));
    }

    public static void Copy(this char[] source, char[] destination) => source.Copy(destination, source.Length);

    public static void Copy(this char[] source, char[] destination, int length)
    {
        ThrowIfShorter(source.Length, destination.Length, length);
        source.AsSpan(0, length).CopyTo(destination);
    }

    private static void ThrowIfShorter(int sourceLength, int destinationLength, int length)
    {
        if (sourceLength < length || destinationLength < length)
        {
            throw new ArgumentException($"Can't copy {length} elements from {sourceLength} into {destinationLength}.");
        }
    }
}
