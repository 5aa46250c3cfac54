using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

// The meadow of the tamed monsters. They walk from 280 units left of the middle to 280 right of it, and from 230 below to 410
// above, so whatever stands up keeps to the rim.
internal static partial class Places
{
    private static readonly Material Meadow = new(Palette.Parse("#96CC7E")) { Gloss = 0, Shade = Palette.Parse("#56888A") };
    private static readonly Material Clover = new(Palette.Parse("#88C276")) { Gloss = 0, Shade = Palette.Parse("#508486") };

    private static readonly Vector2[][] RanchFences =
    [
        [new(-130, 482), new(-20, 490), new(110, 478), new(215, 458)],
        [new(-345, -245), new(-275, -305), new(-150, -326), new(20, -312), new(160, -280), new(280, -222), new(352, -150)],
    ];

    private static readonly Vector2 RanchLantern = new(-105, 462);

    private static Picture DrawRanch(bool isMorning) => Sketch.Full(Width, Height, sketch =>
    {
        Sky.Draw(sketch, Width, Height, 0.3f, isMorning);
        if (isMorning)
        {
            Sky.Sun(sketch, 130, -868, 90);
            Sky.Hills(sketch, Width, -720, 90, 2, new SKColor(0x8C, 0xC0, 0xB8), new SKColor(0xD0, 0xE8, 0xC0));
        }
        else
        {
            Sky.Moon(sketch, 130, -868, 58);
            Sky.Hills(sketch, Width, -720, 90, 2, new SKColor(0x9A, 0x66, 0xA6), new SKColor(0xD0, 0x8C, 0xAC));
        }

        Sky.Cloud(sketch, -380, 700, 330, new SKColor(0xFF, 0xD8, 0xD0, 0xA0));
        Sky.Cloud(sketch, 400, 560, 300, new SKColor(0xFF, 0xE0, 0xC8, 0xA0));
        sketch.Draw(Paint(Homely, BuildRanch), 0, 0);
        if (!isMorning)
        {
            Sky.Glow(sketch, RanchLantern.X * Detail, -(RanchLantern.Y + 78) * Detail, 100, Lamp);
        }
    });

    private static void BuildRanch(Clay clay)
    {
        Island(clay, Meadow,
        [
            (0, 130, 3.75f), (-20, 375, 2.9f), (-235, 425, 1.75f), (195, 385, 1.9f), (-200, 240, 1.8f), (200, 240, 1.8f),
            (0, 255, 3.2f), (0, -15, 3.3f), (-195, -10, 1.75f), (200, -115, 1.9f), (-175, -230, 2.2f), (40, -180, 3.05f), (-150, -130, 1.9f),
        ]);
        clay.Paint(() =>
        {
            foreach (var (x, y, radius) in (ReadOnlySpan<(float, float, float)>)[(-150, 190, 0.8f), (-90, 165, 0.55f), (170, 250, 0.7f), (120, -40, 0.9f), (190, -10, 0.5f), (-170, -130, 0.7f)])
            {
                clay.Ball(Clover, On(x, y), new Vector3(radius, 0.4f, radius));
            }

            clay.Chain(Path, [(On(-205, 425), 0.3f), (On(-150, 395), 0.32f), (On(-60, 385), 0.26f), (On(-20, 350), 0.16f)], 0);
        });
        Put(clay, -245, 452, Scenery.House, 30, 0.8f);
        Put(clay, 280, 425, tree => Scenery.RoundTree(tree, 1.05f));
        Put(clay, 340, 365, tree => Scenery.Pine(tree, 0.8f));
        Put(clay, -335, 375, bush => Scenery.Bush(bush, 1.1f));
        Put(clay, -335, -25, bush => Scenery.Bush(bush, 0.9f));
        Put(clay, 345, 130, rock => Scenery.Rock(rock, 0.16f));
        Put(clay, RanchLantern.X, RanchLantern.Y, Scenery.Lantern, 0, 0.75f);
        foreach (var (from, to) in RanchFences.SelectMany(static posts => posts.Zip(posts.Skip(1))))
        {
            Scenery.Fence(clay, On(from.X, from.Y), On(to.X, to.Y));
        }

        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, string)>)[(-40, 135, "#FFF0F6"), (200, 175, "#FFD870"), (-200, 215, "#FF9CB8"), (120, -105, "#BFE0FF"), (280, 55, "#FFF0F6"), (-280, -70, "#FFD870"), (-40, -215, "#FF9CB8"), (140, 415, "#FFF0F6")])
        {
            // Where terraces melt into each other the ground swells, and would bury them.
            Put(clay, x, y, flowers => flowers.At(new Vector3(0, 0.07f, 0), () => Scenery.Flowers(flowers, color)));
        }
    }
}
