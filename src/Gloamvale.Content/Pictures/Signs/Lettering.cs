using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Signs;

/// <summary>A round, fat hand for numbers and shouts: each sign is a stroke on a field 10 wide and 14 high.</summary>
internal static class Lettering
{
    private static readonly Dictionary<char, (float Width, string Stroke)> Signs = new()
    {
        ['0'] = (10, "M5,0.5 C9,0.5 9.5,4 9.5,7 C9.5,10 9,13.5 5,13.5 C1,13.5 0.5,10 0.5,7 C0.5,4 1,0.5 5,0.5 Z"),
        ['1'] = (7, "M1.2,3 L5,0.5 L5,13.5"),
        ['2'] = (10, "M1,3.6 C1,-0.6 9,-0.6 9,3.8 C9,7 1,10 1,13.5 L9.3,13.5"),
        ['3'] = (10, "M1.2,2 C3,-0.3 9,0 9,3.5 C9,6.4 5.5,6.6 4.5,6.6 C6,6.6 9.5,7 9.5,10 C9.5,14 3,14.5 0.8,11.6"),
        ['4'] = (10, "M7,13.5 L7,0.5 L0.6,9.5 L9.6,9.5"),
        ['5'] = (10, "M8.8,0.5 L2,0.5 L1.4,6.2 C4,4.8 9.5,5 9.5,9.4 C9.5,14 3,14.4 0.8,11.8"),
        ['6'] = (10, "M8,1 C4,0.5 0.8,4 0.8,9 C0.8,15 9.5,14.8 9.5,9.4 C9.5,5 2.5,4.6 1,8.6"),
        ['7'] = (10, "M0.8,0.5 L9.2,0.5 L4,13.5"),
        ['8'] = (10, "M5,0.5 C1,0.5 0.8,6.4 5,6.6 C10.4,6.9 10.2,13.5 5,13.5 C-0.2,13.5 -0.4,6.9 5,6.6 C9.2,6.4 9,0.5 5,0.5 Z"),
        ['9'] = (10, "M2,13 C6,13.5 9.2,10 9.2,5 C9.2,-1 0.5,-0.8 0.5,4.6 C0.5,9 7.5,9.4 9,5.4"),
        ['A'] = (10, "M0.5,13.5 L5,0.5 L9.5,13.5 M2.4,9.2 L7.6,9.2"),
        ['B'] = (10, "M1,13.5 L1,0.5 L5,0.5 C9,0.5 9,6.8 5,6.8 L1,6.8 M5,6.8 C10.2,6.8 10.2,13.5 5,13.5 L1,13.5"),
        ['C'] = (10, "M9.2,2.8 C7,-0.8 0.6,0 0.6,7 C0.6,14 7,14.8 9.2,11.2"),
        ['E'] = (9, "M8.4,0.5 L1,0.5 L1,13.5 L8.4,13.5 M1,7 L7,7"),
        ['G'] = (10, "M9.2,2.8 C7,-0.8 0.6,0 0.6,7 C0.6,14 8,15 9.4,10.5 L9.4,7.6 L5.8,7.6"),
        ['I'] = (4, "M2,0.5 L2,13.5"),
        ['L'] = (9, "M1,0.5 L1,13.5 L8.4,13.5"),
        ['M'] = (12, "M1,13.5 L1,0.5 L6,8.5 L11,0.5 L11,13.5"),
        ['O'] = (11, "M5.5,0.5 C10,0.5 10.5,4 10.5,7 C10.5,10 10,13.5 5.5,13.5 C1,13.5 0.5,10 0.5,7 C0.5,4 1,0.5 5.5,0.5 Z"),
        ['P'] = (10, "M1,13.5 L1,0.5 L5,0.5 C10.4,0.5 10.4,8 5,8 L1,8"),
        ['R'] = (10, "M1,13.5 L1,0.5 L5,0.5 C10,0.5 10,7.4 5,7.4 L1,7.4 M5,7.4 L9.4,13.5"),
        ['S'] = (10, "M9,2.2 C7,-0.6 1,0 1,3.6 C1,7.8 9.3,6 9.3,10.2 C9.3,14.4 2.5,14.5 0.7,11.4"),
        ['T'] = (10, "M0.6,0.5 L9.4,0.5 M5,0.5 L5,13.5"),
        ['U'] = (10, "M1,0.5 L1,9 C1,15 9,15 9,9 L9,0.5"),
        ['V'] = (10, "M0.5,0.5 L5,13.5 L9.5,0.5"),
        ['X'] = (10, "M0.8,0.5 L9.2,13.5 M9.2,0.5 L0.8,13.5"),
        ['Y'] = (10, "M0.8,0.5 L5,7 L9.2,0.5 M5,7 L5,13.5"),
        [' '] = (3, "M0,0"),
        ['!'] = (4, "M2,0.5 L2,8.8 M2,13.2 L2,13.5"),
    };

    private const float Gap = 3.2f;

    /// <summary>Writes around the origin with a colour that runs from top to bottom.</summary>
    /// <param name="sketch">Where to write.</param>
    /// <param name="text">Figures and the few capitals that the game shouts.</param>
    /// <param name="height">Height of the signs in pixels.</param>
    /// <param name="top">Colour of the upper edge.</param>
    /// <param name="bottom">Colour of the lower edge.</param>
    public static void Write(Sketch sketch, string text, float height, SKColor top, SKColor bottom)
    {
        var unit = height / 14;
        var width = text.Sum(sign => Signs[sign].Width + Gap) - Gap;
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        foreach (var (thickness, isFill) in (ReadOnlySpan<(float, bool)>)[(6.4f, false), (3.3f, true)])
        {
            sketch.Skia.Save();
            sketch.Skia.Scale(unit);
            sketch.Skia.Translate(-width / 2, -7);
            line.StrokeWidth = thickness;
            line.Color = new SKColor(0x29, 0x1A, 0x33);
            line.Shader = isFill ? SKShader.CreateLinearGradient(new SKPoint(0, -1), new SKPoint(0, 15), [SKColors.White, top, bottom], [0, 0.35f, 0.95f], SKShaderTileMode.Clamp) : null;
            foreach (var sign in text)
            {
                using var path = SKPath.ParseSvgPathData(Signs[sign].Stroke);
                sketch.Skia.DrawPath(path, line);
                sketch.Skia.Translate(Signs[sign].Width + Gap, 0);
            }
            sketch.Skia.Restore();
        }
    }
}
