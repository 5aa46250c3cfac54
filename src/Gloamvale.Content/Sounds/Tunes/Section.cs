using Gloamvale.Content.Sounds.Notation;

namespace Gloamvale.Content.Sounds.Tunes;

/// <summary>Some bars of a tune with the lines written for them, by the names of their parts.</summary>
internal sealed class Section(string name)
{
    public const string ChordLine = "chords";
    private const string SameAgain = "%";
    private const string AndSoOn = "...";

    private readonly Dictionary<string, List<Bar>> _lines = [];
    private readonly HashSet<string> _inherited = [];

    public string Name => name;

    public int Length => _lines.TryGetValue(ChordLine, out var chords) ? chords.Count : 0;

    /// <summary>Takes over the lines of another section until this one has its own.</summary>
    public void Follow(Section other)
    {
        foreach (var (part, bars) in other._lines)
        {
            _lines[part] = bars;
            _inherited.Add(part);
        }
    }

    public void Add(SourceLine line)
    {
        var part = line.Words[0];
        if (!_lines.TryGetValue(part, out var bars) || _inherited.Remove(part))
        {
            _lines[part] = bars = [];
        }

        var text = line.Text.TrimStart()[part.Length..].Trim().TrimEnd('|');
        foreach (var bar in text.Split('|'))
        {
            var steps = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (steps is [AndSoOn])
            {
                Repeat(bars, line);
            }
            else if (steps is [SameAgain])
            {
                bars.Add(bars.Count > 0 ? bars[^1] : throw line.Mistake("There is no bar before this one to repeat."));
            }
            else if (steps.Length == 0)
            {
                throw line.Mistake("A bar is empty: write '.' for silence.");
            }
            else
            {
                bars.Add(new Bar(line, steps));
            }
        }
    }

    /// <summary>The bars of a part, or nothing when the section has no line for it.</summary>
    public IReadOnlyList<Bar>? Find(string part)
    {
        if (!_lines.TryGetValue(part, out var bars))
        {
            return null;
        }

        if (bars.Count != Length)
        {
            throw bars[^1].Line.Mistake($"'{part}' has {bars.Count} bars in section {name}, but its chords have {Length}.");
        }

        return bars;
    }

    private void Repeat(List<Bar> bars, SourceLine line)
    {
        if (bars.Count == 0 || bars.Count >= Length)
        {
            throw line.Mistake($"'{AndSoOn}' needs bars before it and room after them; the section's chords stand above and say how long it is.");
        }

        for (var i = 0; bars.Count < Length; i++)
        {
            bars.Add(bars[i]);
        }
    }

    /// <summary>A bar's steps share its time equally.</summary>
    internal readonly record struct Bar(SourceLine Line, string[] Steps);
}
