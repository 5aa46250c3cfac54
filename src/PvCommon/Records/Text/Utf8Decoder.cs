namespace GeneratedCommon.Text;

/// <summary>Decodes one UTF-8 sequence at a time. It checks lengths only: stray and overlong bytes decode to something.</summary>
public static class Utf8Decoder
{
    /// <summary>The length that stands for no whole sequence.</summary>
    public const int InvalidCount = 255;

    /// <summary>The code point that stands for the end.</summary>
    public const uint EoS = 0xFFFFFFFF;

    public static bool IsFirstByte(byte value) => value is < 0x80 or >= 0xC0;

    /// <summary>How many characters begin in the bytes.</summary>
    public static int GetLength(ArraySegment<byte> data) => data.Array is null ? 0 : data.Count(IsFirstByte);

    /// <summary>The length of the sequence at an index.</summary>
    public static int TyrGetCount(ArraySegment<byte> data, int index)
    {
        if (index >= data.Count)
        {
            return InvalidCount;
        }

        var count = data[index] switch
        {
            < 0xC0 => 1,
            < 0xE0 => 2,
            < 0xF0 => 3,
            _ => 4,
        };
        return index + count <= data.Count ? count : InvalidCount;
    }

    /// <summary>The length and the code point of the sequence at an index.</summary>
    public static int TryDecode(ArraySegment<byte> data, int index, out uint codePoint)
    {
        var count = TyrGetCount(data, index);
        codePoint = count switch
        {
            1 => data[index],
            2 => (data[index] & 0x1Fu) << 6 | Next(1),
            3 => (data[index] & 0xFu) << 12 | Next(1) << 6 | Next(2),
            4 => (data[index] & 0x7u) << 18 | Next(1) << 12 | Next(2) << 6 | Next(3),
            _ => EoS,
        };
        return count;

        uint Next(int offset) => data[index + offset] & 0x3Fu;
    }
}
