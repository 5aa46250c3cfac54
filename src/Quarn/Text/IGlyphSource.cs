using System.Text;

namespace Quarn;

/// <summary>Measures and draws characters. Without a window, a source that only measures is enough.</summary>
public interface IGlyphSource
{
    /// <summary>Height above the base line, as a share of the size.</summary>
    float Ascent { get; }

    /// <summary>Distance between base lines, as a share of the size.</summary>
    float LineHeight { get; }

    /// <summary>Changing it makes every text draw itself anew.</summary>
    IdeographForms Forms { get; set; }

    /// <summary>Grows when characters given out earlier have lost their place in the atlas and must be asked for again.</summary>
    int Version { get; }

    /// <summary>How far a character moves the pen, as a share of the size. Lines are laid out with it alone, so that they break alike in every window.</summary>
    float GetAdvance(Rune character, bool isBold = false);

    /// <summary>A character in a size in pixels; with an outline width above 0, the wider shape that stands behind it.</summary>
    Glyph GetGlyph(Rune character, float size, float outline = 0, bool isBold = false);
}
