using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

// The meadow of the tamed monsters.
internal static partial class Places
{
    private static readonly Material Meadow = new(Palette.Parse("#96CC7E")) { Gloss = 0, Shade = Palette.Parse("#56888A") };

    private static Picture DrawRanch() => Sketch.Full(Width, Height, sketch =>
    {
        Sky.Draw(sketch, Width, Height, 0.5f);
        Sky.Moon(sketch, 300, -760, 80);
        Sky.Hills(sketch, Width, -480, 120, 2, new SKColor(0x9A, 0x66, 0xA6), new SKColor(0xD0, 0x8C, 0xAC));
        Sky.Cloud(sketch, -300, 640, 360, new SKColor(0xFF, 0xD8, 0xD0, 0xA0));
        sketch.Draw(Paint(Homely, BuildRanch), 0, 0);
    });

    private static void BuildRanch(Clay clay)
    {
        Island(clay, Meadow, [(40, 130, 3.4f), (-80, 250, 2.6f), (150, 10, 2.8f), (60, -130, 2.3f), (-140, 130, 2.2f), (200, 190, 1.9f)]);
        Put(clay, -210, 330, Scenery.House, 40, 1);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(230, 330, 1), (-330, 120, 0.95f), (345, 60, 0.9f)])
        {
            Put(clay, x, y, tree => Scenery.RoundTree(tree, size));
        }

        foreach (var (a, b) in (ReadOnlySpan<(Vector2, Vector2)>)[(new(-330, 80), new(-60, -230)), (new(-60, -230), new(130, -300)), (new(130, -300), new(350, -70)), (new(-90, 350), new(190, 340))])
        {
            Scenery.Fence(clay, On(a.X, a.Y), On(b.X, b.Y));
        }

        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, string)>)[(0, 60, "#FFF0F6"), (180, 130, "#FFD870"), (-120, 180, "#FF9CB8"), (90, -120, "#BFE0FF"), (250, 10, "#FFF0F6")])
        {
            Put(clay, x, y, flowers => Scenery.Flowers(flowers, color));
        }
    }
}
