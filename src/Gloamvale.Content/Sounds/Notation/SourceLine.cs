using System.Globalization;

namespace Gloamvale.Content.Sounds.Notation;

/// <summary>A line of an author's text, which knows where it stands.</summary>
internal readonly record struct SourceLine(string File, int Number, string Text)
{
    public string[] Words => Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The lines that say something: neither empty nor a remark after "# ".</summary>
    public static IEnumerable<SourceLine> Read(string file, string text) =>
        text.ReplaceLineEndings("\n").Split('\n')
            .Select((line, index) => new SourceLine(file, index + 1, line.TrimEnd()))
            .Where(line => line.Text.Length > 0 && !line.Text.TrimStart().StartsWith('#'));

    public NotationException Mistake(string message) => new($"{File}:{Number}: {message}");

    public float ReadNumber(string word) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw Mistake($"'{word}' is not a number.");
}
