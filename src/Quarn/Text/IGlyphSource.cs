using System.Text;

namespace Quarn;

/// <summary>Draws and measures characters. Without a window, a source that only measures is enough.</summary>
public interface IGlyphSource
{
    /// <summary>A character in a size in pixels; with an outline width above 0, only its outline.</summary>
    Glyph GetGlyph(Rune character, float size, float outline = 0);

    /// <summary>Height above the base line, as a share of the size.</summary>
    float Ascent { get; }

    /// <summary>Distance between base lines, as a share of the size.</summary>
    float LineHeight { get; }
}
