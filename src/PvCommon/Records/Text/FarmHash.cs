using System.Text;

namespace GeneratedCommon.Text;

/// <summary>A hash of UTF-8 text that is the same however the text is held. It changes from run to run, so nothing may store it.</summary>
public static class FarmHash
{
    public static int GetHashCode(string text) => GetHashCode(Encoding.UTF8.GetBytes(text));

    public static int GetHashCode(byte[] data) => Hash32(data);

    public static int GetHashCode(byte[] data, int offset, int length) => Hash32(data.AsSpan(offset, length));

    public static int GetHashCode(ArraySegment<byte> data) => Hash32(data);

    private static int Hash32(ReadOnlySpan<byte> data)
    {
        var hash = default(HashCode);
        hash.AddBytes(data);
        return hash.ToHashCode();
    }
}
