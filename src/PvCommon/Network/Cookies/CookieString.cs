using System.Text.RegularExpressions;

namespace PvCommon.Http.Cookies;

/// <summary>Takes the text of cookies apart.</summary>
public static partial class CookieString
{
    /// <summary>Where the value and each attribute stand, without the blank after a semicolon.</summary>
    public static IEnumerable<Range> SplitSemicolon(string s)
    {
        var start = 0;
        while (s.IndexOf(';', start) is > 0 and var end)
        {
            yield return new Range(start, end);
            start = end + (s.AsSpan(end + 1).StartsWith(' ') ? 2 : 1);
        }

        yield return new Range(start, s.Length);
    }

    public static string Substring(string s, Range range) => s[range.Min..range.Max];

    /// <summary>The cookies of a header. The comma in a date of expiry parts none.</summary>
    internal static string[] SplitHeader(string setCookieHeader) => CommaBetweenCookies().Split(setCookieHeader);

    [GeneratedRegex("(?<!expires=.{3}),", RegexOptions.IgnoreCase)]
    private static partial Regex CommaBetweenCookies();

    /// <summary>From a character up to, but without, another.</summary>
    public readonly record struct Range(int Min, int Max);
}
