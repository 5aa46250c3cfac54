using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Quarn;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Minimap;

/// <summary>Cells with lines where walls stand, and the marks of what is on them.</summary>
internal static class MinimapSheet
{
    private const int PixelsPerCell = 24;
    private const float CellsPerUnit = 100 / 6f;

    // Cells reach beyond themselves, so that no seam shows between them even when they are drawn much smaller.
    private const int Margin = 8;

    private static readonly SKColor Floor = new(0x4A, 0x54, 0x92, 0xD8);
    private static readonly SKColor Water = new(0x2F, 0x8F, 0xC8, 0xD8);
    private static readonly SKColor PinkWater = new(0xB8, 0x48, 0x90, 0xD8);
    private static readonly SKColor Lava = new(0xE8, 0x6A, 0x28, 0xD8);
    private static readonly SKColor Wall = new(0xFF, 0xF4, 0xDC);
    private static readonly SKColor Outline = new(0x29, 0x1A, 0x33);

    private static readonly string[] FloorWalls = ["", "N", "NS", "NE"];
    private static readonly string[] WaterWalls = ["", "NW", "N", "NE", "W", "E", "SW", "S", "SE", "NS", "WE"];

    public static IEnumerable<Product> Products(string tools) =>
        PictureProducts.Sheet("images/minimap/minimap", Fingerprint.Of(tools, Fingerprint.OfCode(Folders.Code("Pictures/Minimap"))), Draw);

    private static (byte[] Sheet, SpriteSheet Cuts) Draw()
    {
        (string Name, Picture Picture, int Margin)[] pictures =
        [
            .. FloorWalls.Select((walls, no) => ($"minimap-floor{no:D2}", DrawCell(Floor, walls), Margin)),
            .. WaterWalls.Select((walls, no) => ($"minimap-water{no:D2}", DrawCell(Water, walls), Margin)),
            .. WaterWalls.Select((walls, no) => ($"minimap-pinkwater{no:D2}", DrawCell(PinkWater, walls), Margin)),
            .. WaterWalls.Select((walls, no) => ($"minimap-lava{no:D2}", DrawCell(Lava, walls), Margin)),
            ("minimap-player", DrawDot(17, new SKColor(0xFF, 0xD2, 0x4A)), 0),
            ("minimap-halo", DrawHalo(), 0),
            ("minimap-enemy", DrawDot(16, new SKColor(0xE2, 0x48, 0x40)), 0),
            ("minimap-item", DrawDot(14, new SKColor(0x7F, 0xD8, 0xFF)), 0),
            ("minimap-trap", DrawTrap(), 0),
            ("minimap-stairs", DrawStairs(), 0),
        ];
        var sheet = Sheet.Pack([.. pictures.Select(entry => entry.Picture)]);
        var areas = pictures.Select((entry, i) => new SpriteArea(
            entry.Name,
            sheet.Places[i].X + entry.Margin,
            sheet.Places[i].Y + entry.Margin,
            entry.Picture.Width - 2 * entry.Margin,
            entry.Picture.Height - 2 * entry.Margin));
        return (sheet.ToPng(), new SpriteSheet(PixelsPerCell * CellsPerUnit, [.. areas]));
    }

    private static Picture DrawCell(SKColor color, string walls)
    {
        const float Thickness = 5;
        const float Half = PixelsPerCell / 2f;
        const float Far = Half + Margin;
        return Sketch.Draw(Far, Far, canvas =>
        {
            canvas.Skia.Clear(color);
            using var line = new SKPaint { Color = Wall };
            foreach (var side in walls)
            {
                canvas.Skia.DrawRect(side switch
                {
                    'N' => new SKRect(-Far, -Far, Far, Thickness - Half),
                    'S' => new SKRect(-Far, Half - Thickness, Far, Far),
                    'W' => new SKRect(-Far, -Far, Thickness - Half, Far),
                    _ => new SKRect(Half - Thickness, -Far, Far, Far),
                }, line);
            }
        });
    }

    private static Picture DrawDot(float radius, SKColor color) => Sketch.Draw(radius + 1, radius + 1, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Outline };
        canvas.Skia.DrawCircle(0, 0, radius, paint);
        paint.Color = color;
        canvas.Skia.DrawCircle(0, 0, radius - 3, paint);
    });

    private static Picture DrawHalo() => Sketch.Draw(20, 20, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 5, Color = Wall };
        canvas.Skia.DrawCircle(0, 0, 16, paint);
    });

    private static Picture DrawTrap() => Sketch.Draw(19, 19, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round };
        foreach (var (width, color) in ((float, SKColor)[])[(13, Outline), (7, new SKColor(0xD0, 0x7C, 0xF0))])
        {
            (paint.StrokeWidth, paint.Color) = (width, color);
            canvas.Skia.DrawLine(-11, -11, 11, 11, paint);
            canvas.Skia.DrawLine(-11, 11, 11, -11, paint);
        }
    });

    private static Picture DrawStairs() => Sketch.Draw(26, 26, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Outline };
        canvas.Skia.DrawRoundRect(-25, -25, 50, 50, 9, 9, paint);
        paint.Color = new SKColor(0x5C, 0xCE, 0x8C);
        canvas.Skia.DrawRoundRect(-20, -20, 40, 40, 5, 5, paint);
        // Two steps: more would melt into one slope at this size.
        paint.Color = Wall;
        canvas.Skia.DrawRect(-14, 2, 28, 12, paint);
        canvas.Skia.DrawRect(0, -12, 14, 14, paint);
    });
}
