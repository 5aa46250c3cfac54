/*
 * Models stairs as clay boxes, paints them through a view and lays the picture over a given floor.
 * DrawRising looks slantwise at boxes that grow taller, while Draw looks straight down on a frame
 * whose treads sink away, then adds shade and, for ominous stairs, a glow. TileSet calls both with
 * its plain floor.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Stairs on one cell.</summary>
internal static class Stairs
{
    /// <summary>
    /// Used for the stairwell only. It must be at least 2, since the colour share divides by Steps
    /// - 1.
    /// </summary>
    private const int Steps = 6;

    /// <summary>A flight that rises to the north-east, from where an expedition comes down.</summary>
    public static Picture DrawRising(Picture floor)
    {
        const int Treads = 5;
        var clay = new Clay();
        // The flight is laid out along x, and this turn of about 46 degrees points +x to the
        // north-east, as north is -z.
        clay.In(Matrix4x4.CreateRotationY(0.8f), () =>
        {
            for (var step = 0; step < Treads; step++)
            {
                var stone = new Material(Vector3.Lerp(Palette.Parse("#C4BCDA"), Palette.Parse("#FFF4DC"), step / (Treads - 1f))) { Gloss = 0 };
                var height = 0.112f * (step + 1);
                // Each box stands on y = 0 and is as tall as its tread is high, from 0.112 to
                // 0.56, so no gap opens below a tread. Boxes are 0.156 wide at a distance of 0.15
                // and overlap slightly.
                clay.Part().Box(stone, new Vector3(-0.3f + step * 0.15f, height / 2, 0), new Vector3(0.078f, height / 2, 0.29f), 0.012f);
            }
        });

        // From above, the treads are light and the risers dark.
        var view = new View(TileSet.Pixels, 36) { Outline = 1.5f, Samples = 3, Lamp = Vector3.Normalize(new Vector3(0.25f, 1, 0.1f)) };
        return Sketch.Over(floor, canvas => canvas.Draw(Painter.Paint(clay, view), 0, 28));
    }

    /// <summary>A stairwell in the floor that leads down to the north.</summary>
    public static Picture Draw(Picture floor, bool isOminous)
    {
        var frame = new Material(Palette.Parse(isOminous ? "#7B5A86" : "#D8D2E4"));
        var (first, last) = (Palette.Parse(isOminous ? "#B06A7E" : "#C4BCDA"), Palette.Parse(isOminous ? "#3A1030" : "#1C1A34"));
        var clay = new Clay();
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Box(frame, new Vector3(side * 0.385f, 0.03f, 0), new Vector3(0.055f, 0.05f, 0.44f), 0.025f);
        }

        // Only the north end gets a crossbar; the south stays open as the way in.
        clay.Part().Box(frame, new Vector3(0, 0.03f, -0.385f), new Vector3(0.44f, 0.05f, 0.055f), 0.025f);
        for (var step = 0; step < Steps; step++)
        {
            var share = step / (Steps - 1f);
            // The treads fill z = 0.4 to -0.33, where the north bar begins. Six treads of 0.73 / 6
            // touch without gaps because 0.365 below is half of 0.73; change the two together.
            // Their tops sink from 0 to -0.3.
            var middle = 0.4f - 0.73f * (step + 0.5f) / Steps;
            clay.Part().Box(new Material(Vector3.Lerp(first, last, share)) { Gloss = 0 },
                new Vector3(0, -0.06f - step * 0.06f, middle), new Vector3(0.33f, 0.06f, 0.365f / Steps), 0.012f);
        }
        var view = new View(TileSet.Pixels, 90) { Outline = 1.5f, Lamp = Vector3.Normalize(new Vector3(-0.4f, 1.1f, 0.35f)) };
        var well = Painter.Paint(clay, view);
        return Sketch.Over(floor, canvas =>
        {
            canvas.Draw(well, 0, 0);
            // The rectangle matches the opening between the rails, 0.33 of a cell or about 39
            // pixels to each side. The shade is strongest in the north, where the treads are
            // deepest.
            canvas.Shade(new SKRect(-39, -40, 39, 20), 0xB0, 0);
            if (isOminous)
            {
                // Plus adds light to what is there, so the glow comes after the shade, which would
                // otherwise dim it.
                using var glow = new SKPaint { BlendMode = SKBlendMode.Plus };
                glow.Shader = SKShader.CreateRadialGradient(new SKPoint(0, -26), 50, [new SKColor(255, 40, 90, 170), new SKColor(200, 20, 90, 0)], SKShaderTileMode.Clamp);
                canvas.Skia.DrawRect(-39, -40, 78, 80, glow);
            }
        });
    }
}
