/*
 * Checks the helpers for array segments, for comparing runs of items and bytes with texts, and for
 * copying ranges. In the shared array each byte equals its index, so a result tells where it was
 * read; tests must not write to it.
 */
using System.Text;
using GeneratedCommon.Collections;

namespace PvCommon.Tests.Base.Collections;

public class ArraySegmentExtensionsTests
{
    private static readonly byte[] Bytes = [.. Enumerable.Range(0, 32).Select(x => (byte)x)];

    [Fact]
    public void SegmentsAreBoundedByTheirArrayOnly()
    {
        var segment = new ArraySegment<byte>(Bytes, 4, 6);

        // Index 12 lies outside the six items of the segment but inside the array: 4 + 12 = 16.
        Assert.Equal(16, segment.At(12));
        // Called by the class name, because ArraySegment has its own Slice and ToArray, which
        // would win over extensions.
        Assert.Equal(new ArraySegment<byte>(Bytes, 6, 4), ArraySegmentExtensions.Slice(segment, 2));
        Assert.Equal(new ArraySegment<byte>(Bytes, 6, 10), ArraySegmentExtensions.Slice(segment, 2, 10));
        // 4 + 2 + 27 is 33, one more than the array has.
        Assert.ThrowsAny<ArgumentException>(() => ArraySegmentExtensions.Slice(segment, 2, 27));

        Assert.Equal(Bytes[4..10], ArraySegmentExtensions.ToArray(segment));
        Assert.Null(ArraySegmentExtensions.ToArray(default));
    }

    [Fact]
    public void RunsAreEqualWhenLengthAndContentsAre()
    {
        Assert.True(new ArraySegment<byte>(Bytes, 1, 2).SequenceEqual([1, 2]));
        Assert.False(Bytes.SequenceEqual(Bytes[..31]));
        // Both runs are 3, 4, 5, 6, since the right array begins at 2 and is read from its index
        // 1.
        Assert.True(Bytes.SequenceEqual(3, Bytes[2..], 1, 4));
        Assert.False(Bytes.SequenceEqual(3, Bytes, 2, 4));
        Assert.Throws<ArgumentOutOfRangeException>(() => Bytes.SequenceEqual(30, Bytes, 0, 4));
    }

    [Fact]
    public void BytesAreComparedWithTexts()
    {
        Assert.True(Encoding.UTF8.GetBytes("é").SequenceEqual("é"));
        Assert.False(Encoding.UTF8.GetBytes("é").SequenceEqual("e"));
        Assert.False(Encoding.UTF8.GetBytes("ab").SequenceEqual("ac"));
        Assert.True(Array.Empty<byte>().SequenceEqual(""));
        // A lone surrogate has no UTF-8 form and is encoded as the replacement character, these
        // three bytes.
        Assert.True(new byte[] { 0xEF, 0xBF, 0xBD }.SequenceEqual("\uD800"));

        var text = new string('界', 1_000_000);
        var bytes = Encoding.UTF8.GetBytes("<" + text);
        Assert.True(bytes.SequenceEqual(1, bytes.Length - 1, text));
    }

    [Fact]
    public void CopiesCheckTheirRanges()
    {
        var target = new byte[10];
        Bytes.Copy(5, target, 1, 3);
        Assert.Equal([0, 5, 6, 7, 0, 0, 0, 0, 0, 0], target);

        // The range makes a copy, so the shared array stays as it is. Copying upwards item by item
        // would spread the first 0 over the whole target.
        var overlapping = Bytes[..5];
        overlapping.Copy(0, overlapping, 1, 4);
        Assert.Equal([0, 0, 1, 2, 3], overlapping);

        // Here the target is too short, below it the source: 5 + 8 exceeds 10.
        Assert.Throws<ArgumentException>(() => target.Copy(0, new byte[8], 0, 9));
        Assert.Throws<ArgumentOutOfRangeException>(() => target.Copy(5, new byte[10], 0, 8));

        var characters = new char[4];
        "abcde".ToCharArray().Copy(characters, 3);
        Assert.Equal("abc\0", new string(characters));
    }
}
