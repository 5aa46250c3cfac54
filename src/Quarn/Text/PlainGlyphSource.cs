using System.Text;

namespace Quarn;

/// <summary>Measures without drawing: wide characters are as wide as high, others half as wide.</summary>
public sealed class PlainGlyphSource : IGlyphSource
{
    public float Ascent => 0.88f;

    public float LineHeight => 1.2f;

    public IdeographForms Forms { get; set; }

    public int Version => 0;

    public float GetAdvance(Rune character, bool isBold = false) => character.Value >= 0x1100 ? 1 : 0.5f;

    public Glyph GetGlyph(Rune character, float size, float outline = 0, bool isBold = false) => default;
}
