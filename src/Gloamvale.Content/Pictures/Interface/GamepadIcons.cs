/*
 * Draws the signs for a gamepad's buttons and packs them into one sheet, with a table that tells
 * where each lies. Signs ties a button's number to the function that draws it; Products runs them
 * all and names each area after its number. The functions draw around the middle of a square of
 * Size pixels, from the back to the front, since later shapes cover earlier ones.
 */
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Signs;
using Quarn;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Interface;

/// <summary>The buttons of a gamepad, as small signs beside what they do.</summary>
internal static class GamepadIcons
{
    private const int Size = 72;
    private const float PixelsPerUnit = 200;

    private static readonly SKColor Shell = new(0x3A, 0x41, 0x66);

    /// <summary>By the numbers that the game gives its buttons.</summary>
    private static readonly Dictionary<int, Action<Sketch>> Signs = new()
    {
        [0] = sketch => Face(sketch, "A", new SKColor(0x4F, 0xC4, 0x7C)),
        [1] = sketch => Face(sketch, "B", new SKColor(0xE8, 0x5A, 0x54)),
        [2] = sketch => Face(sketch, "X", new SKColor(0x4A, 0x94, 0xE4)),
        [3] = sketch => Face(sketch, "Y", new SKColor(0xF0, 0xB8, 0x3E)),
        [4] = sketch => Shoulder(sketch, "LB"),
        [5] = sketch => Shoulder(sketch, "RB"),
        [6] = sketch => Menu(sketch, isStart: false),
        [7] = sketch => Menu(sketch, isStart: true),
        [8] = sketch => Shoulder(sketch, "RT"),
        [9] = sketch => Shoulder(sketch, "LT"),
        [10] = Stick,
        [100] = sketch => Cross(sketch, 0),
        [101] = sketch => Cross(sketch, 90),
        [102] = sketch => Cross(sketch, 180),
        [103] = sketch => Cross(sketch, 270),
    };

    /// <summary>
    /// The keys and values of a dictionary come in the same order, so the i-th number belongs to
    /// the i-th picture and place. D5 pads the names with zeros: 0 becomes 00000 and 103 becomes
    /// 00103.
    /// </summary>
    public static IEnumerable<Product> Products(string fingerprint) => PictureProducts.Sheet("images/ui/switch/gamepadiconatlas", fingerprint, () =>
    {
        var sheet = Sheet.Pack([.. Signs.Values.Select(draw => Sketch.Full(Size, Size, draw))]);
        return (sheet.ToPng(), new SpriteSheet(PixelsPerUnit, [.. Signs.Keys.Select((number, i) => new SpriteArea($"{number:D5}", sheet.Places[i].X, sheet.Places[i].Y, Size, Size))]));
    });

    /// <summary>
    /// The dark disc goes first, so that 33 - 28 = 5 pixels of it remain as a rim round the colour.
    /// </summary>
    private static void Face(Sketch sketch, string letter, SKColor color)
    {
        Disc(sketch, 33, new SKColor(0x29, 0x1A, 0x33));
        Disc(sketch, 28, color);
        Lettering.Write(sketch, letter, 26, SKColors.White, SKColors.White);
    }

    private static void Shoulder(Sketch sketch, string name)
    {
        // The first letter picks the side with the slanted corner. Names that don't begin with L
        // get the mirrored outline, and an empty name would throw.
        SKPoint[] shape = name[0] == 'L'
            ? [new(-30, 16), new(-30, -4), new(-18, -18), new(30, -18), new(30, 16)]
            : [new(30, 16), new(30, -4), new(18, -18), new(-30, -18), new(-30, 16)];
        sketch.Outlined(shape, Shell);
        Lettering.Write(sketch, name, 19, SKColors.White, SKColors.White);
    }

    private static void Menu(Sketch sketch, bool isStart)
    {
        Disc(sketch, 30, new SKColor(0x29, 0x1A, 0x33));
        Disc(sketch, 25, Shell);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        if (isStart)
        {
            // Each bar is 4.5 high and the steps are 8, which leaves gaps of 3.5.
            foreach (var y in (ReadOnlySpan<float>)[-10, -2, 6])
            {
                sketch.Skia.DrawRoundRect(-13, y, 26, 4.5f, 2, 2, paint);
            }
        }
        else
        {
            (paint.IsStroke, paint.StrokeWidth) = (true, 4);
            // Two outlines of the same size, the second 8 to the right and 7 down, read as
            // overlapping windows.
            sketch.Skia.DrawRect(-12, -9, 15, 12, paint);
            sketch.Skia.DrawRect(-4, -2, 15, 12, paint);
        }
    }

    private static void Stick(Sketch sketch)
    {
        Disc(sketch, 33, new SKColor(0x29, 0x1A, 0x33));
        Disc(sketch, 28, Shell);
        Disc(sketch, 18, new SKColor(0x5A, 0x63, 0x9A));
        sketch.Outlined([new(-8, -4), new(8, -4), new(0, 8)], SKColors.White);
    }

    private static void Cross(Sketch sketch, float turn)
    {
        // The turn is clockwise and stays in force for what follows, so the cross and its gold
        // arrow are drawn pointing up and come out up, right, down or left for 0, 90, 180 and 270.
        sketch.Skia.RotateDegrees(turn);
        sketch.Outlined([new(-10, -30), new(10, -30), new(10, -10), new(30, -10), new(30, 10), new(10, 10), new(10, 30), new(-10, 30), new(-10, 10), new(-30, 10), new(-30, -10), new(-10, -10)], Shell);
        using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(0xF0, 0xBE, 0x48) };
        sketch.Shape([new(-7, -12), new(0, -26), new(7, -12)], paint);
    }

    private static void Disc(Sketch sketch, float radius, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        sketch.Skia.DrawCircle(0, 0, radius, paint);
    }
}
