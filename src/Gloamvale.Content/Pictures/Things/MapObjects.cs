using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>What lies or stands on the floor: shadows, traps, boxes, marks and the way out.</summary>
internal static class MapObjects
{
    private const float PixelsPerCell = AnimatedSprite.UsualPixelsPerUnit * FigureSheet.UnitsPerCell;

    // Lying flat, seen as the tiles are.
    private static readonly View Above = new(PixelsPerCell, 80);

    public static IEnumerable<Product> Products(string fingerprint)
    {
        return [.. Sprite("char_shadow", Shadow), .. Sprite("treasurebox_00", TreasureBox), .. Sprite("cursor_turn", TurnCursor),
            .. Sprite("exit", Exit), .. Sprite("exit_appear", ExitAppears), .. Traps.All.Keys.SelectMany(name => Sprite("trap_" + name, () => Traps.Animate(name)))];

        IEnumerable<Product> Sprite(string name, Func<AnimatedSprite> make) => PictureProducts.Animated(
            $"kinemora/mapobj/prefab/mapobj_{name}", $"kinemora/mapobj/{name}", fingerprint, texture => make().Finish(texture));
    }

    private static AnimatedSprite Shadow()
    {
        var picture = Sketch.Draw(54, 30, canvas =>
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

    // The crystal that leads out of the dungeon hovers over its signs.
    private static AnimatedSprite Exit()
    {
        var pictures = Enumerable.Range(0, 12).Select(i => Painter.Paint(ExitCrystal(i / 12f), FigureSheet.View)).ToList();
        var sprite = new AnimatedSprite { PlaysAtOnce = true };
        var clip = sprite.Clip("exit", 120);
        for (var i = 0; i < pictures.Count; i++)
        {
            var start = i / 12f;
            clip.Add(pictures[i], i * 10, i * 10 + 10, t => new Moment(0, -6 + 2.5f * MathF.Sin((start + t / 12) * MathF.Tau)));
        }
        return sprite;
    }

    private static AnimatedSprite ExitAppears()
    {
        var crystal = Painter.Paint(ExitCrystal(0), FigureSheet.View);
        var beam = Sketch.Draw(60, 150, canvas =>
        {
            using var paint = new SKPaint();
            paint.Shader = SKShader.CreateLinearGradient(new SKPoint(-45, 0), new SKPoint(45, 0), [new SKColor(150, 235, 255, 0), new SKColor(225, 250, 255, 230), new SKColor(150, 235, 255, 0)], SKShaderTileMode.Clamp);
            canvas.Skia.DrawRect(-45, -150, 90, 300, paint);
        });
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("appear", 70);
        clip.Add(beam, 0, 60, t => new Moment(0, 38) { ScaleX = MathF.Sin(t * MathF.PI), Opacity = MathF.Sin(t * MathF.PI) * 1.3f });
        clip.Add(crystal, 30, 70, t => new Moment(0, -6 + 30 * (1 - t) * (1 - t)) { Opacity = t * 3 });
        return sprite;
    }

    private static Clay ExitCrystal(float turn)
    {
        var clay = new Clay();
        clay.In(Matrix4x4.CreateRotationY(turn * MathF.PI / 3) * Matrix4x4.CreateTranslation(0, 0.52f, 0), () =>
            clay.Part().Crystal(Paints.Gem("#6FDDFF"), Vector3.Zero, 0.17f, 0.4f, 6, 0.3f));
        return clay;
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
        var box = Sketch.Draw(60, 60, canvas =>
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
