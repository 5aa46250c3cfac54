using System.Text.RegularExpressions;

namespace Pelvane.Gloamvale;

public static partial class DescriptionExtensions
{
    [GeneratedRegex(@"(?<=[.?!])\s+|(?<=[。？！])\s*(?=\S)")]
    private static partial Regex SentenceEnd { get; }

    /// <summary>The last sentence about an item, which says what it does. A row has no room for more.</summary>
    public static string ToGist(this string description) => SentenceEnd.Split(description)[^1];
}
