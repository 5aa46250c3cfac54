using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Marching;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>What lies or stands on the floor: shadows, traps, boxes, marks and the way out.</summary>
internal static class MapObjects
{
    private const float PixelsPerCell = AnimatedSprite.UsualPixelsPerUnit * FigureSheet.UnitsPerCell;

    // Lying flat, seen as the tiles are.
    private static readonly View Above = new(PixelsPerCell, 80);

    public static IEnumerable<Product> Products(string tools)
    {
        var fingerprint = Fingerprint.Of(tools, Fingerprint.OfCode(Folders.Code("Pictures/Things")));
        return [.. Sprite("char_shadow", Shadow), .. Sprite("treasurebox_00", TreasureBox), .. Sprite("cursor_turn", TurnCursor)];

        IEnumerable<Product> Sprite(string name, Func<AnimatedSprite> make) => PictureProducts.Animated(
            $"kinemora/mapobj/prefab/mapobj_{name}", $"kinemora/mapobj/{name}", fingerprint, texture => make().Finish(texture));
    }

    private static AnimatedSprite Shadow()
    {
        var picture = Canvas.Draw(54, 30, canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(0x1A, 0x10, 0x30, 0x78) };
            canvas.Skia.DrawOval(0, 0, 42, 19, paint);
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
            canvas.Skia.DrawOval(0, 0, 46, 22, paint);
        });
        var sprite = new AnimatedSprite { PlaysAtOnce = true };
        sprite.Clip("shadow", 2).Add(picture, 0, 2, _ => new Moment(0, FigureSheet.Feet + 1));
        return sprite;
    }

    private static AnimatedSprite TreasureBox()
    {
        var sprite = new AnimatedSprite();
        var pictures = Enumerable.Range(0, 6).Select(i => Painter.Paint(Chest.Shape(i / 5f), FigureSheet.View)).ToList();
        sprite.Clip("close", 2).Add(pictures[0], 0, 2, _ => new Moment(0, -8));
        sprite.Clip("open", 40).Flip(pictures, 3, _ => new Moment(0, -8));
        return sprite;
    }

    private static AnimatedSprite TurnCursor()
    {
        var sprite = new AnimatedSprite();
        var gold = new Material(Palette.Parse("#FFD75E")) { Gloss = 0.5f };
        for (var i = 0; i < 8; i++)
        {
            var turned = new Clay();
            turned.In(Matrix4x4.CreateRotationY(-i * MathF.PI / 4), () =>
            {
                turned.Plate(gold, Matrix4x4.CreateRotationX(MathF.PI / 2), [new(-0.17f, -0.09f), new(0.17f, -0.09f), new(0, 0.13f)], 0.04f, 0.025f);
            });
            var arrow = Painter.Paint(turned, Above);
            var (sin, cos) = MathF.SinCos(-i * MathF.PI / 4);
            sprite.Clip($"arrow_{i}", 36).Add(arrow, 0, 36, t => new Moment(sin * Beat(t), -cos * Beat(t)));
        }
        var box = Canvas.Draw(60, 60, canvas =>
        {
            using var fill = new SKPaint { IsAntialias = true, Color = new SKColor(0xFF, 0xE0, 0x7A, 0x50) };
            canvas.Skia.DrawRoundRect(-52, -52, 104, 104, 14, 14, fill);
            using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 5, Color = new SKColor(0xFF, 0xE8, 0x9A, 0xE0) };
            canvas.Skia.DrawRoundRect(-52, -52, 104, 104, 14, 14, line);
        });
        sprite.Clip("box", 60).Add(box, 0, 60, t => new Moment(0, 0) { Opacity = 0.75f + 0.25f * MathF.Cos(t * MathF.Tau) });
        return sprite;

        static float Beat(float t) => 2.5f * MathF.Sin(t * MathF.PI);
    }
}
