namespace Quarn;

/// <summary>The source of all characters on the screen.</summary>
public static class Fonts
{
    public static IGlyphSource Source { get; set; } = new PlainGlyphSource();
}
