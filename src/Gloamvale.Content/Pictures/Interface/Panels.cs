using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Interface;

/// <summary>Frames that stretch to any size: panels, buttons, gauges and marks. They are drawn twice as fine as the interface's units.</summary>
internal static class Panels
{
    private const int Size = 96;
    private const int Border = 40;
    private const int Corner = 32;
    private const float PixelsPerUnit = 200;

    private static readonly SKColor Ink = new(0x1E, 0x22, 0x34);
    private static readonly SKColor Panel = new(0x2B, 0x30, 0x50);
    private static readonly SKColor Raised = new(0x3A, 0x41, 0x66);
    private static readonly SKColor Line = new(0x5A, 0x63, 0x9A);
    private static readonly SKColor Cream = new(0xFF, 0xF4, 0xDC);
    private static readonly SKColor Gold = new(0xF0, 0xBE, 0x48);
    private static readonly SKColor Outline = new(0x29, 0x1A, 0x33);

    private static readonly Dictionary<string, SKColor> Buttons = new()
    {
        ["button"] = new(0x4A, 0x55, 0x90),
        ["button_blue"] = new(0x3A, 0x80, 0xB0),
        ["button_gold"] = new(0xE6, 0xAC, 0x3A),
        ["button_green"] = new(0x45, 0xB0, 0x76),
        ["button_red"] = new(0xD6, 0x48, 0x48),
    };

    public static IEnumerable<Product> Products(string fingerprint)
    {
        return
        [
            .. Frame("panel", sketch => Plate(sketch, Panel, Line)),
            .. Frame("panel_raised", sketch => Plate(sketch, Raised, Line)),
            .. Frame("panel_ink", sketch => Plate(sketch, Ink.WithAlpha(0xE4), Line)),
            .. Frame("panel_gold", sketch => Plate(sketch, Panel, Gold)),
            // White and black texts both stand out from this one: stories write in either.
            .. Frame("window", sketch => Plate(sketch, new SKColor(0x6C, 0x74, 0xA4), Cream)),
            .. Buttons.SelectMany(button => Frame(button.Key, sketch => Button(sketch, button.Value, isPressed: false))),
            .. Buttons.SelectMany(button => Frame(button.Key + "_pressed", sketch => Button(sketch, button.Value, isPressed: true))),
            .. Frame("slot", sketch => Hollow(sketch, Line)),
            .. Frame("slot_selected", sketch => Hollow(sketch, Gold)),
            .. Frame("cursor", Cursor),
            .. Frame("gauge", sketch => Bar(sketch, Ink, Outline)),
            .. Frame("gauge_fill", sketch => Bar(sketch, SKColors.White, SKColors.Transparent)),
            .. Frame("badge", sketch => Bar(sketch, new SKColor(0xE2, 0x48, 0x40), Cream)),
            .. Frame("highlight_square", sketch => Ring(sketch, isRound: false)),
            .. Whole("highlight_circle", 256, sketch => Ring(sketch, isRound: true, 118)),
            .. Whole("check_off", 80, sketch => Check(sketch, isOn: false)),
            .. Whole("check_on", 80, sketch => Check(sketch, isOn: true)),
            .. Whole("knob", 72, Knob),
            .. Whole("waiting", 56, sketch => sketch.Outlined([new(-18, -10), new(18, -10), new(0, 14)], Cream)),
            .. Whole("balloon_tail", 64, sketch => sketch.Outlined([new(-20, -20), new(20, -20), new(4, 20)], Raised)),
        ];

        IEnumerable<Product> Frame(string name, Action<Sketch> draw) =>
            PictureProducts.Sprite("images/ui/" + name, fingerprint, PixelsPerUnit, () => Sketch.Full(Size, Size, draw), Border);

        IEnumerable<Product> Whole(string name, int size, Action<Sketch> draw) =>
            PictureProducts.Sprite("images/ui/" + name, fingerprint, PixelsPerUnit, () => Sketch.Full(size, size, draw));
    }

    private static void Plate(Sketch sketch, SKColor color, SKColor line)
    {
        Box(sketch, 1, Corner, Outline);
        Box(sketch, 4, Corner - 3, line);
        Box(sketch, 8, Corner - 7, color);
        // A faint light from above.
        using var light = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 2 };
        light.Shader = SKShader.CreateLinearGradient(new SKPoint(0, -40), new SKPoint(0, 0), [SKColors.White.WithAlpha(0x38), SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        sketch.Skia.DrawRoundRect(-39, -39, 78, 78, Corner - 8, Corner - 8, light);
    }

    private static void Button(Sketch sketch, SKColor color, bool isPressed)
    {
        var lip = isPressed ? 3 : 9;
        Box(sketch, 1, Corner, Outline);
        Box(sketch, 5, Corner - 4, Mix(color, Outline, 0.5f));
        var top = isPressed ? 8 : 5;
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(0, -44), new SKPoint(0, 40), [Mix(color, SKColors.White, isPressed ? 0.04f : 0.24f), color], SKShaderTileMode.Clamp);
        sketch.Skia.DrawRoundRect(-48 + 5, -48 + top, Size - 10, Size - top - 5 - lip, Corner - 4, Corner - 4, paint);
        using var light = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 2.5f };
        light.Shader = SKShader.CreateLinearGradient(new SKPoint(0, -44), new SKPoint(0, -12), [SKColors.White.WithAlpha(isPressed ? (byte)0x30 : (byte)0x90), SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        sketch.Skia.DrawRoundRect(-48 + 7, -48 + top + 2, Size - 14, Size - top - 9 - lip, Corner - 6, Corner - 6, light);
    }

    private static void Hollow(Sketch sketch, SKColor line)
    {
        Box(sketch, 3, Corner - 8, line);
        Box(sketch, 7, Corner - 12, Ink);
        sketch.Shade(new SKRect(-36, -40, 36, -24), 0x70, 0);
    }

    private static void Cursor(Sketch sketch)
    {
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 11, Color = Outline };
        sketch.Skia.DrawRoundRect(-40, -40, 80, 80, Corner - 8, Corner - 8, line);
        line.StrokeWidth = 6;
        line.Color = Gold;
        sketch.Skia.DrawRoundRect(-40, -40, 80, 80, Corner - 8, Corner - 8, line);
    }

    private static void Bar(Sketch sketch, SKColor color, SKColor line)
    {
        Box(sketch, 0, Border, line);
        Box(sketch, line.Alpha == 0 ? 0 : 5, Border - 5, color);
        if (line.Alpha == 0)
        {
            sketch.Shade(new SKRect(-48, 8, 48, 48), 0, 0x48);
        }
    }

    private static void Ring(Sketch sketch, bool isRound, float radius = 40)
    {
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 14, Color = Gold.WithAlpha(0x70) };
        foreach (var (width, color) in (ReadOnlySpan<(float, SKColor)>)[(14, Gold.WithAlpha(0x70)), (6, Cream)])
        {
            (line.StrokeWidth, line.Color) = (width, color);
            if (isRound)
            {
                sketch.Skia.DrawCircle(0, 0, radius, line);
            }
            else
            {
                sketch.Skia.DrawRoundRect(-radius, -radius, radius * 2, radius * 2, 20, 20, line);
            }
        }
    }

    private static void Check(Sketch sketch, bool isOn)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Outline };
        sketch.Skia.DrawRoundRect(-37, -37, 74, 74, 20, 20, paint);
        paint.Color = isOn ? Gold : Line;
        sketch.Skia.DrawRoundRect(-33, -33, 66, 66, 17, 17, paint);
        paint.Color = Ink;
        sketch.Skia.DrawRoundRect(-27, -27, 54, 54, 12, 12, paint);
        if (isOn)
        {
            sketch.Outlined([new(-22, 0), new(-13, -9), new(-5, 0), new(15, -22), new(25, -12), new(-5, 19)], new SKColor(0x5C, 0xCE, 0x8C));
        }
    }

    private static void Knob(Sketch sketch)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Outline };
        sketch.Skia.DrawCircle(0, 0, 34, paint);
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(0, -28), new SKPoint(0, 28), [SKColors.White, Gold], SKShaderTileMode.Clamp);
        sketch.Skia.DrawCircle(0, 0, 28, paint);
    }

    private static void Box(Sketch sketch, float inset, float corner, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        sketch.Skia.DrawRoundRect(-Size / 2f + inset, -Size / 2f + inset, Size - 2 * inset, Size - 2 * inset, corner, corner, paint);
    }

    private static SKColor Mix(SKColor from, SKColor to, float share) => new(
        (byte)(from.Red + (to.Red - from.Red) * share), (byte)(from.Green + (to.Green - from.Green) * share), (byte)(from.Blue + (to.Blue - from.Blue) * share));
}
