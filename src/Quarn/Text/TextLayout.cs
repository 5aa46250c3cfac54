using System.Text;

namespace Quarn;

/// <summary>Breaks a text into lines. It keeps its memory, since texts grow by one character a frame.</summary>
internal sealed class TextLayout
{
    private readonly TextTags _tags = new();

    public List<PlacedCharacter> Characters { get; } = [];

    public List<TextLine> Lines { get; } = [];

    public float Width { get; private set; }

    public float Height { get; private set; }

    public void Run(string text, float fontSize, float width)
    {
        var source = Fonts.Source;
        Characters.Clear();
        Lines.Clear();
        Width = 0;
        Height = 0;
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

            // Half a surrogate pair is a character that isn't typed yet.
            if (Rune.DecodeFromUtf16(text.AsSpan(index), out var character, out var length) != System.Buffers.OperationStatus.Done
                || character.Value == '\r')
            {
                index += length;
                continue;
            }

            var size = _tags.CurrentSize ?? fontSize;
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

            var advance = source.GetAdvance(character) * size;
            if (x + advance > width + 0.01f && Characters.Count > first && !Rune.IsWhiteSpace(character))
            {
                // A word longer than the line breaks where the line ends.
                var end = mayBreakAt > first ? mayBreakAt : Characters.Count;
                EndLine(first, end, start, size, false);
                x = MoveToNextLine(end, x);
                start = end < Characters.Count ? Characters[end].Index : index;
                first = mayBreakAt = end;
            }

            Characters.Add(new PlacedCharacter(character, index, x, size, _tags.CurrentColor));
            x += advance;
            index += length;
        }

        EndLine(first, Characters.Count, start, _tags.CurrentSize ?? fontSize, true);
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
                width = character.X + Fonts.Source.GetAdvance(character.Character) * character.Size;
            }
        }

        Lines.Add(new TextLine(first, end - first, start, width, size, isParagraphEnd));
        Width = MathF.Max(Width, width);
        Height += size * Fonts.Source.LineHeight;
    }
}
