using System.Text;

namespace GeneratedCommon.Text;

/// <summary>A hash of UTF-8 text that is the same however the text is held. It changes from run to run, so nothing may store it.</summary>
public static class FarmHash
{
    private const int ShortText = 100;

    public static int GetHashCode(string text)
    {
        var utf8 = text.Length <= ShortText ? stackalloc byte[3 * ShortText] : new byte[Encoding.UTF8.GetMaxByteCount(text.Length)];
        return Hash32(utf8[..Encoding.UTF8.GetBytes(text, utf8)]);
    }

    public static int GetHashCode(byte[] data) => Hash32(data);

    public static int GetHashCode(byte[] data, int offset, int length) => Hash32(data.AsSpan(offset, length));

    public static int GetHashCode(ArraySegment<byte> data) => Hash32(data);

    public static int Hash32(ReadOnlySpan<byte> data)
    {
        var hash = default(HashCode);
        hash.AddBytes(data);
        return hash.ToHashCode();
    }
}
