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
    private readonly BestBreaks _breaks = new();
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
            MoveBreaks(style, width);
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
                MoveBreaks(style, width);
                return;
            }
        }

        Shorten(Math.Min(style.MostLines - 1, _brokenLine ?? int.MaxValue), width);
    }

    /// <summary>Ends the lines of each paragraph where they read best. They don't become more.</summary>
    private void MoveBreaks(in TextStyle style, float width)
    {
        if (!style.AvoidsStubs || _brokenLine is not null)
        {
            return;
        }

        for (var last = 0; last < Lines.Count; last++)
        {
            var first = last;
            while (!Lines[last].IsParagraphEnd)
            {
                last++;
            }

            if (last > first)
            {
                MoveBreaks(first, last, width);
            }
        }

        MeasureAll();
    }

    private void MoveBreaks(int firstLine, int lastLine, float width)
    {
        var end = Lines[lastLine].First + Lines[lastLine].Count;
        _breaks.Find(Characters, Lines[firstLine].First, end, width + Tolerance);
        for (var i = lastLine; i >= firstLine; i--)
        {
            var first = _breaks.GetStart(end);
            var x = 0f;
            for (var k = first; k < end; k++)
            {
                Characters[k] = Characters[k] with { X = x };
                x += Characters[k].Advance;
            }

            Lines[i] = CreateLine(first, end, i == firstLine ? Lines[i].Start : Characters[first].Index, 0, i == lastLine);
            end = first;
        }
    }

    private void Break(string text, in TextStyle style, float width, float scale)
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
                var end = isWordBroken ? Characters.Count : mayBreakAt;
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
        MeasureAll();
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
        var line = CreateLine(first, end, start, emptySize, isParagraphEnd);
        Lines.Add(line);
        Measure(line);
    }

    private TextLine CreateLine(int first, int end, int start, float emptySize, bool isParagraphEnd)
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

        return new TextLine(first, end - first, start, width, size, isParagraphEnd);
    }

    private void MeasureAll()
    {
        Width = 0;
        Height = 0;
        foreach (var line in Lines)
        {
            Measure(line);
        }
    }

    private void Measure(in TextLine line)
    {
        Width = MathF.Max(Width, line.Width);
        Height += line.Size * Fonts.Source.LineHeight;
    }
}
