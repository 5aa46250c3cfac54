using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

// The village on its island.
internal static partial class Places
{
    private static readonly (float X, float Y)[] Lanterns = [(-60, -62), (195, -96), (-185, -165), (105, -285)];

    /// <summary>Where the home page lets its figures walk, in units from the middle of the screen.</summary>
    private static readonly Vector2[][] Ways =
    [
        [new(40, -166), new(120, -126), new(40, -86), new(120, -46), new(200, -6), new(270, 29)],
        [new(40, -166), new(-40, -126), new(-100, -86), new(-170, -2)],
        [new(40, -166), new(-40, -206), new(-120, -246), new(-40, -286), new(40, -326), new(-40, -366)],
        [new(40, -326), new(120, -366)],
    ];

    private static Picture DrawHome(bool isMorning) => Sketch.Full(Width, Height, sketch =>
    {
        Sky.Draw(sketch, Width, Height, 0.62f, isMorning);
        if (isMorning)
        {
            Sky.Glow(sketch, -230, -420, 520, new SKColor(0xFF, 0xE0, 0x90, 0xE0));
            Sky.Glow(sketch, -230, -420, 190, new SKColor(0xFF, 0xFF, 0xE0));
            Sky.Cloud(sketch, 300, -560, 200, new SKColor(0xFF, 0xFF, 0xFF, 0xB0));
            Sky.Castle(sketch, 250, -290, 170, new SKColor(0x9C, 0xB0, 0xD8));
            Sky.Hills(sketch, Width, -240, 110, 5, new SKColor(0x8C, 0xC0, 0xB8), new SKColor(0xD0, 0xE8, 0xC0));
        }
        else
        {
            Sky.Moon(sketch, -300, -640, 90);
            Sky.Cloud(sketch, 300, -560, 200, new SKColor(0xFF, 0xC4, 0xC8, 0x80));
            Sky.Castle(sketch, 250, -290, 170, new SKColor(0x7C, 0x54, 0x9A));
            Sky.Hills(sketch, Width, -240, 110, 5, new SKColor(0x9A, 0x66, 0xA6), new SKColor(0xD0, 0x8C, 0xAC));
        }

        Sky.Cloud(sketch, -360, 560, 330, new SKColor(0xFF, 0xD8, 0xD0, 0xA0));
        Sky.Cloud(sketch, 330, 720, 380, new SKColor(0xFF, 0xE0, 0xC8, 0xA0));
        sketch.Draw(Paint(Homely, BuildHome), 0, 0);
        Sky.Glow(sketch, 285 * Detail, -120 * Detail, 190, new SKColor(0x70, 0xD0, 0xFF, 0x80));
        foreach (var (x, y) in isMorning ? [] : Lanterns)
        {
            Sky.Glow(sketch, x * Detail, -(y + 78) * Detail, 100, Lamp);
        }
    });

    private static void BuildHome(Clay clay)
    {
        Island(clay, Grass, [(-20, -170, 2.5f), (130, -60, 2.3f), (-150, -40, 1.9f), (20, -330, 2.2f), (-170, -230, 1.8f), (190, -210, 1.7f)]);
        clay.Paint(() =>
        {
            foreach (var way in Ways)
            {
                clay.Chain(Path, [.. way.Select(place => (On(place.X, place.Y - 6), 0.3f))], 0);
            }

            clay.Ball(Path, On(40, -172), new Vector3(0.62f, 0.4f, 0.62f));
        });
        Put(clay, 285, 44, Scenery.Gate, -45, 1);
        Put(clay, -205, 26, Scenery.Monument, 32, 1.05f);
        Put(clay, -158, -396, Scenery.Outpost, 20, 0.6f);
        Put(clay, 205, -348, Scenery.Stall, -35, 0.8f);
        Put(clay, -20, 28, Scenery.House, 30, 0.95f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-285, -60, 1), (120, 80, 0.9f), (290, -140, 0.95f), (-255, -285, 0.85f)])
        {
            Put(clay, x, y, tree => Scenery.RoundTree(tree, size));
        }

        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-110, 78, 0.9f), (190, 92, 1), (-300, 20, 0.9f)])
        {
            Put(clay, x, y, tree => Scenery.Pine(tree, size));
        }

        foreach (var (x, y) in Lanterns)
        {
            Put(clay, x, y, Scenery.Lantern, 0, 0.75f);
        }

        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, string)>)[(130, -190, "#FFF0F6"), (-215, -110, "#FFD870"), (-20, -430, "#FF9CB8"), (230, -60, "#BFE0FF"), (-100, -300, "#FFF0F6")])
        {
            Put(clay, x, y, flowers => Scenery.Flowers(flowers, color));
        }

        Put(clay, 245, -262, bush => Scenery.Bush(bush, 0.9f));
        Put(clay, -235, -205, rock => Scenery.Rock(rock, 0.17f));
    }
}
