namespace GeneratedCommon.Text;

public static class StringExtensions
{
    public static string ToHexString(this byte[] data) => Convert.ToHexStringLower(data);

    public static string ToLowerString(this ReadOnlySpan<char> text) =>
        string.Create(text.Length, text, static (lower, source) => source.ToLowerInvariant(lower));
}
