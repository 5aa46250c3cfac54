using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

// A hall deep below, for stories.
internal static partial class Places
{
    private static Picture DrawHall() => Sketch.Full(Width, Height, sketch =>
    {
        sketch.Skia.Clear(new SKColor(0x24, 0x1E, 0x40));
        sketch.Draw(Paint(Low, BuildHall), 0, 0);
        sketch.Shade(new SKRect(-Width / 2, -Height / 2, Width / 2, 200), 0xD8, 0);
        sketch.Shade(new SKRect(-Width / 2, Height / 2 - 380, Width / 2, Height / 2), 0, 0xB0);
        Sky.Glow(sketch, 0, 120, 380, new SKColor(0x70, 0xD0, 0xFF, 0x80));
        foreach (var x in (ReadOnlySpan<float>)[-360, 360])
        {
            Sky.Glow(sketch, x, 88, 300, new SKColor(0xFF, 0xA0, 0x50, 0xB0));
        }
    });

    private static void BuildHall(Clay clay)
    {
        var bricks = new[] { "#6E6792", "#665F8A", "#766F9A" }.Select(color => new Material(Palette.Parse(color)) { Gloss = 0 }).ToArray();
        var slab = new Material(Palette.Parse("#8E88AA")) { Gloss = 0.05f };
        clay.At(new Vector3(0, -1.75f, 0), () =>
        {
            for (var row = 0; row < 14; row++)
            {
                for (var i = -3; i <= 3; i++)
                {
                    clay.Part().Box(bricks[(row * 2 + i + 9) % 3], new Vector3(i * 0.9f + row % 2 * 0.45f, 0.2f + row * 0.4f, -2.4f), new Vector3(0.44f, 0.19f, 0.2f), 0.05f);
                }
            }

            for (var row = 0; row < 11; row++)
            {
                for (var i = -2; i <= 2; i++)
                {
                    clay.Part().Box(slab, new Vector3(i * 1.2f + row % 2 * 0.6f, -0.1f, -1.6f + row * 1.2f), new Vector3(0.585f, 0.1f, 0.585f), 0.04f);
                }
            }

            clay.At(new Vector3(0, 0, -1.9f), () => Scenery.Gate(clay));
            foreach (var x in (ReadOnlySpan<float>)[-1.27f, 1.27f])
            {
                clay.At(new Vector3(x, 0, -1.5f), () => Scenery.Lantern(clay));
            }
        });
    }
}
