using Microsoft.CodeAnalysis.CSharp;

namespace PvCommon.Generator;

/// <summary>Reads a table of texts. JSON's words are also C#'s, so the compiler can take them apart.</summary>
internal static class TermReader
{
    public static EquatableArray<TermModel> Read(string json) => new(ReadRows(json));

    private static IEnumerable<TermModel> ReadRows(string json)
    {
        var row = new Dictionary<string, string>();
        string text = "", name = "";
        foreach (var token in SyntaxFactory.ParseTokens(json))
        {
            switch (token.Kind())
            {
                case SyntaxKind.StringLiteralToken when name.Length > 0:
                    row[name] = token.ValueText;
                    name = "";
                    break;
                case SyntaxKind.StringLiteralToken:
                    text = token.ValueText;
                    break;
                case SyntaxKind.ColonToken:
                    name = text;
                    break;
                case SyntaxKind.OpenBraceToken:
                    name = "";
                    break;
                case SyntaxKind.CloseBraceToken when row.TryGetValue("key", out var key) && Text(row, "ja") is { } builtIn:
                    yield return new(key, builtIn, Text(row, "en") ?? builtIn);
                    row.Clear();
                    break;
            }
        }
    }

    /// <summary>A text that is the same in every language stands there plainly.</summary>
    private static string? Text(Dictionary<string, string> row, string language) =>
        row.TryGetValue(language, out var text) || row.TryGetValue("display_term", out text) ? text : null;
}
