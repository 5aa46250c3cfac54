using System.Text;

namespace Quarn;

/// <summary>
/// Finds where a paragraph's lines read best: in as few as it takes, they end with a sentence or a phrase, are rather full,
/// and the last isn't a stub.
/// </summary>
internal sealed class BestBreaks
{
    /// <summary>The best line to end before each character, with what it and all lines above it cost.</summary>
    private readonly List<(double Cost, int Start)> _lines = [];
    private int _first;

    public void Find(List<PlacedCharacter> characters, int first, int end, float width)
    {
        _first = first;
        _lines.Clear();
        _lines.Add(default);
        for (var i = first + 1; i <= end; i++)
        {
            var isLast = i == end;
            var isAllowed = isLast || LineBreaks.IsAllowedBetween(characters[i - 1].Character, characters[i].Character);
            _lines.Add(isAllowed ? FindLine(characters, i, isLast, width) : (double.PositiveInfinity, first));
        }
    }

    /// <summary>Where the line starts that ends before a character.</summary>
    public int GetStart(int end) => _lines[end - _first].Start;

    private (double Cost, int Start) FindLine(List<PlacedCharacter> characters, int end, bool isLast, float width)
    {
        // Blanks at the end take no room.
        var last = end - 1;
        while (last > _first && Rune.IsWhiteSpace(characters[last].Character))
        {
            last--;
        }

        var rating = isLast ? 0 : IsBoundToNext(characters, last) ? -1 : LineBreaks.Rate(characters[last].Character, characters[end].Character);
        var best = (Cost: double.PositiveInfinity, Start: _first);
        var lineWidth = 0f;
        for (var start = last; start >= _first; start--)
        {
            lineWidth += characters[start].Advance;
            if (lineWidth > width)
            {
                break;
            }

            var share = lineWidth / width;
            var cost = _lines[start - _first].Cost + (isLast ? GetLastCost(share) : GetCost(share, rating));
            if (cost < best.Cost)
            {
                best = (cost, start);
            }
        }

        return best;
    }

    /// <summary>"I" and "a" belong to the word after them, unlike a key's name or the "h" after a number.</summary>
    private bool IsBoundToNext(List<PlacedCharacter> characters, int index) =>
        index > _first && characters[index].Character.Value is 'I' or 'a' or 'A' && Rune.IsWhiteSpace(characters[index - 1].Character);

    /// <summary>A good end is worth a shorter line. A further line is never worth it.</summary>
    private static double GetCost(float share, float rating) =>
        1e6 + 3 * (1 - share) * (1 - share) + (LineBreaks.BestRating - rating) * (LineBreaks.BestRating - rating);

    private static double GetLastCost(float share)
    {
        const float LeastShare = 1 / 3f;
        return 20 * MathF.Max(0, LeastShare - share);
    }
}
