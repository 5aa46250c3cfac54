using System.Diagnostics.CodeAnalysis;
using System.Text;
using SkiaSharp;

namespace Quarn.Desktop;

/// <summary>Draws characters when a text first needs them, and keeps them side by side in a few large textures.</summary>
internal sealed class GlyphAtlas : IGlyphSource
{
    private const int PageSize = 1024;

    /// <summary>Beyond this, the collection starts anew with what is still on the screen.</summary>
    private const int MostPages = 8;

    private readonly Dictionary<(Rune Character, float Size, float Outline, bool IsBold), Glyph> _glyphs = [];
    private readonly Dictionary<(Rune Character, bool IsBold), float> _advances = [];
    private SystemFonts _fonts;
    private PixelTexture? _page;
    private int _pages;
    private int _x;
    private int _y;
    private int _rowHeight;

    public GlyphAtlas() => Open(Forms);

    public bool HasIdeographs => _fonts.HasIdeographs;

    public float Ascent { get; private set; }

    public float LineHeight { get; private set; }

    public IdeographForms Forms
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                Open(value);
                _advances.Clear();
                Clear();
            }
        }
    }

    public int Version { get; private set; }

    public float GetAdvance(Rune character, bool isBold = false)
    {
        if (!_advances.TryGetValue((character, isBold), out var advance))
        {
            using var font = _fonts.CreateFont(character, 1000, isBold);
            font.LinearMetrics = true;
            advance = font.GetGlyphWidths([font.GetGlyph(character.Value)])[0] / 1000;
            _advances[(character, isBold)] = advance;
        }

        return advance;
    }

    public Glyph GetGlyph(Rune character, float size, float outline = 0, bool isBold = false)
    {
        var key = (character, size, outline, isBold);
        if (!_glyphs.TryGetValue(key, out var glyph))
        {
            glyph = Draw(character, size, outline, isBold);
            _glyphs[key] = glyph;
        }

        return glyph;
    }

    [MemberNotNull(nameof(_fonts))]
    private void Open(IdeographForms forms)
    {
        _fonts = new SystemFonts(forms);
        using var font = new SKFont(_fonts.Main, 100);
        var metrics = font.Metrics;
        LineHeight = (metrics.Descent - metrics.Ascent + metrics.Leading) / 100;

        // Capitals and ideographs stand in the middle of their line. With the font's own ascent they would stand too low.
        Ascent = (LineHeight + (metrics.CapHeight / 100)) / 2;
    }

    private void Clear()
    {
        _glyphs.Clear();
        _page = null;
        _pages = 0;
        Version++;
    }

    private Glyph Draw(Rune character, float size, float outline, bool isBold)
    {
        using var font = _fonts.CreateFont(character, size, isBold);
        (font.Subpixel, font.Hinting) = (true, SKFontHinting.None);
        using var path = font.GetGlyphPath(font.GetGlyph(character.Value));
        if (path is null || path.IsEmpty)
        {
            return default;
        }

        // Whole pixels, with a clear rim that smooth scaling may read from.
        var bounds = path.Bounds;
        var rim = outline + 1;
        var left = (int)MathF.Floor(bounds.Left - rim);
        var top = (int)MathF.Floor(bounds.Top - rim);
        var width = (int)MathF.Ceiling(bounds.Right + rim) - left;
        var height = (int)MathF.Ceiling(bounds.Bottom + rim) - top;
        if (width > PageSize || height > PageSize)
        {
            return default;
        }

        var page = TakePlace(width, height);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        using (var paint = new SKPaint())
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(-left, -top);
            paint.IsAntialias = true;
            paint.Style = outline > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            paint.StrokeWidth = outline * 2;
            paint.StrokeJoin = SKStrokeJoin.Round;
            canvas.DrawPath(path, paint);
        }

        Copy(bitmap, page, _x, _y);
        var uv = new Rect((float)_x / PageSize, (float)_y / PageSize, (float)width / PageSize, (float)height / PageSize);
        _x += width;
        _rowHeight = Math.Max(_rowHeight, height);
        return new Glyph(page, uv, new Rect(left, -(top + height), width, height));
    }

    private PixelTexture TakePlace(int width, int height)
    {
        if (_x + width > PageSize)
        {
            _x = 0;
            _y += _rowHeight;
            _rowHeight = 0;
        }

        if (_page is not null && _y + height <= PageSize)
        {
            return _page;
        }

        if (_pages == MostPages)
        {
            Clear();
        }

        (_x, _y, _rowHeight) = (0, 0, 0);
        return _page = new PixelTexture($"Characters {++_pages}", PageSize, PageSize);
    }

    private static void Copy(SKBitmap source, PixelTexture page, int x, int y)
    {
        var coverage = source.GetPixelSpan();
        for (var row = 0; row < source.Height; row++)
        {
            var target = page.Pixels.AsSpan((((y + row) * PageSize) + x) * 4, source.Width * 4);
            var line = coverage.Slice(row * source.RowBytes, source.Width);
            for (var i = 0; i < line.Length; i++)
            {
                target[i * 4] = target[(i * 4) + 1] = target[(i * 4) + 2] = 255;
                target[(i * 4) + 3] = line[i];
            }
        }

        page.MarkChanged(y, source.Height);
    }
}
