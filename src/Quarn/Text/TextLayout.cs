using System.Buffers;
using System.Runtime.InteropServices;
using System.Text;

namespace Quarn;

/// <summary>Breaks a text into lines. It keeps its memory, since texts grow by one character a frame.</summary>
internal sealed class TextLayout
{
    private const float Tolerance = 0.01f;

    /// <summary>In Japanese and Chinese fonts, the single character stands in the middle of the line.</summary>
    private static readonly (Rune Sign, int Count) WideEllipsis = (new('…'), 1);
    private static readonly (Rune Sign, int Count) LatinEllipsis = (new('.'), 3);

    private readonly TextTags _tags = new();
    private int? _brokenLine;

    public List<PlacedCharacter> Characters { get; } = [];

    public List<TextLine> Lines { get; } = [];

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>
    /// A text with a limited number of lines shrinks a little to keep its lines whole, then wraps between words, and ends
    /// in an ellipsis when even that isn't enough.
    /// </summary>
    public void Run(string text, in TextStyle style, float width)
    {
        if (style.MostLines <= 0)
        {
            Break(text, style, width, 1);
            EndLinesEarlier(text, style, width, 1);
            return;
        }

        ReadOnlySpan<float> scales = [1, 0.94f, 0.88f, 0.82f];
        foreach (var scale in scales)
        {
            Break(text, style, float.PositiveInfinity, scale);
            if (Lines.Count <= style.MostLines && Width <= width + Tolerance)
            {
                return;
            }
        }

        foreach (var scale in scales)
        {
            Break(text, style, width, scale);
            if (Lines.Count <= style.MostLines && _brokenLine is null)
            {
                EndLinesEarlier(text, style, width, scale);
                return;
            }
        }

        Shorten(Math.Min(style.MostLines - 1, _brokenLine ?? int.MaxValue), width);
    }

    private void EndLinesEarlier(string text, in TextStyle style, float width, float scale)
    {
        if (style.AvoidsStubs && Lines.Count > 1)
        {
            NarrowForStubs(text, style, width, scale, KeepPhrases(text, style, width, scale));
        }
    }

    /// <summary>Ends lines with a phrase where that takes no further line. Answers how full each has to be for it.</summary>
    private float KeepPhrases(string text, in TextStyle style, float width, float scale)
    {
        var count = Lines.Count;
        foreach (var leastShare in (ReadOnlySpan<float>)[0.5f, 0.65f, 0.8f])
        {
            Break(text, style, width, scale, leastShare);
            if (Lines.Count <= count)
            {
                return leastShare;
            }
        }

        Break(text, style, width, scale);
        return 1;
    }

    /// <summary>Narrows the text while a paragraph ends in a stub, as long as that takes no further line.</summary>
    private void NarrowForStubs(string text, in TextStyle style, float width, float scale, float leastShare)
    {
        const float Step = 0.96f;
        var count = Lines.Count;
        while (_brokenLine is null && HasStub(width))
        {
            Break(text, style, width * Step, scale, leastShare);
            if (Lines.Count > count || _brokenLine is not null)
            {
                Break(text, style, width, scale, leastShare);
                return;
            }

            width *= Step;
        }
    }

    private bool HasStub(float width)
    {
        const float LeastShare = 1 / 3f;
        for (var i = 1; i < Lines.Count; i++)
        {
            if (Lines[i].IsParagraphEnd && !Lines[i - 1].IsParagraphEnd && Lines[i].Width < width * LeastShare)
            {
                return true;
            }
        }

        return false;
    }

    private void Break(string text, in TextStyle style, float width, float scale, float leastShare = 1)
    {
        var source = Fonts.Source;
        Characters.Clear();
        Lines.Clear();
        Width = 0;
        Height = 0;
        _brokenLine = null;
        _tags.Reset();

        var first = 0;
        var start = 0;
        var mayBreakAt = 0;
        var x = 0f;
        for (var index = 0; index < text.Length;)
        {
            var tag = _tags.Read(text.AsSpan(index));
            if (tag > 0)
            {
                index += tag;
                continue;
            }

            // Half a surrogate pair is a character that is still being typed.
            if (Rune.DecodeFromUtf16(text.AsSpan(index), out var character, out var length) != OperationStatus.Done
                || character.Value == '\r')
            {
                index += length;
                continue;
            }

            var size = (_tags.CurrentSize ?? style.FontSize) * scale;
            if (character.Value == '\n')
            {
                EndLine(first, Characters.Count, start, size, true);
                first = mayBreakAt = Characters.Count;
                x = 0;
                index += length;
                start = index;
                continue;
            }

            if (Characters.Count > first && LineBreaks.IsAllowedBetween(Characters[^1].Character, character))
            {
                mayBreakAt = Characters.Count;
            }

            var isBold = style.IsBold || _tags.IsBold;
            var advance = source.GetAdvance(character, isBold) * size;
            if (x + advance > width + Tolerance && Characters.Count > first && !Rune.IsWhiteSpace(character))
            {
                // A word longer than the line breaks where the line ends.
                var isWordBroken = mayBreakAt <= first;
                _brokenLine ??= isWordBroken ? Lines.Count : null;
                var end = isWordBroken ? Characters.Count : FindPhraseEnd(first, mayBreakAt, character, width * leastShare);
                EndLine(first, end, start, size, false);
                x = MoveToNextLine(end, x);
                start = end < Characters.Count ? Characters[end].Index : index;
                first = end;
                mayBreakAt = Math.Max(mayBreakAt, end);
            }

            Characters.Add(new PlacedCharacter(character, index, x, advance, size, isBold, _tags.CurrentColor));
            x += advance;
            index += length;
        }

        EndLine(first, Characters.Count, start, (_tags.CurrentSize ?? style.FontSize) * scale, true);
    }

    /// <summary>The best end for a line of at least that width.</summary>
    private int FindPhraseEnd(int first, int end, Rune next, float leastWidth)
    {
        var (best, bestRating) = (end, -1);
        for (var i = end; i > first && (i == Characters.Count || Characters[i].X >= leastWidth); i--)
        {
            var rating = LineBreaks.Rate(Characters[i - 1].Character, i < Characters.Count ? Characters[i].Character : next);
            if (rating > bestRating)
            {
                (best, bestRating) = (i, rating);
            }
        }

        return best;
    }

    /// <summary>Ends the text with an ellipsis in one of its lines.</summary>
    private void Shorten(int lastLine, float width)
    {
        var last = Lines[lastLine];
        var end = last.First + last.Count;
        if (end == last.First)
        {
            return;
        }

        var model = Characters[end - 1];
        var (sign, count) = LineBreaks.IsWide(model.Character) ? WideEllipsis : LatinEllipsis;
        var advance = Fonts.Source.GetAdvance(sign, model.IsBold) * model.Size;
        while (end > last.First && (Characters[end - 1].Right + count * advance > width + Tolerance || Rune.IsWhiteSpace(Characters[end - 1].Character)))
        {
            end--;
        }

        CollectionsMarshal.SetCount(Characters, end);
        for (var i = 0; i < count; i++)
        {
            var x = Characters.Count > last.First ? Characters[^1].Right : 0;
            Characters.Add(model with { Character = sign, X = x, Advance = advance });
        }

        CollectionsMarshal.SetCount(Lines, lastLine);
        Width = 0;
        Height = 0;
        foreach (var line in Lines)
        {
            Measure(line);
        }

        EndLine(last.First, Characters.Count, last.Start, model.Size, true);
    }

    private float MoveToNextLine(int first, float x)
    {
        if (first == Characters.Count)
        {
            return 0;
        }

        var start = Characters[first].X;
        for (var i = first; i < Characters.Count; i++)
        {
            Characters[i] = Characters[i] with { X = Characters[i].X - start };
        }

        return x - start;
    }

    private void EndLine(int first, int end, int start, float emptySize, bool isParagraphEnd)
    {
        var size = first == end ? emptySize : 0;
        var width = 0f;
        for (var i = first; i < end; i++)
        {
            var character = Characters[i];
            size = MathF.Max(size, character.Size);
            if (!Rune.IsWhiteSpace(character.Character))
            {
                width = character.Right;
            }
        }

        var line = new TextLine(first, end - first, start, width, size, isParagraphEnd);
        Lines.Add(line);
        Measure(line);
    }

    private void Measure(in TextLine line)
    {
        Width = MathF.Max(Width, line.Width);
        Height += line.Size * Fonts.Source.LineHeight;
    }
}
