using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Folk;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Signs;
using Gloamvale.Content.Pictures.Things;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

/// <summary>The pictures behind whole screens, half as fine again as the interface's 720 by 1280 units.</summary>
internal static class Places
{
    private const float Detail = 1.5f;
    private const int Width = (int)(720 * Detail);
    private const int Height = (int)(1280 * Detail);

    // Figures at home stand 100 units to the floor cell; the ground there is half as high as it is wide.
    private static readonly View Homely = new(100 * Detail, 30) { Outline = 2.6f };
    private static readonly View Low = new(190 * Detail, 9) { Outline = 3.2f };

    private static readonly Material Grass = new(Palette.Parse("#86BE78")) { Gloss = 0, Shade = Palette.Parse("#4C7E84") };
    private static readonly Material Meadow = new(Palette.Parse("#96CC7E")) { Gloss = 0, Shade = Palette.Parse("#56888A") };
    private static readonly Material Cliff = new(Palette.Parse("#A27C86")) { Gloss = 0, Shade = Palette.Parse("#5C4478") };
    private static readonly Material Path = new(Palette.Parse("#EBD3B2")) { Gloss = 0, Shade = Palette.Parse("#A08A9C") };

    private static readonly SKColor Lamp = new(0xFF, 0xC8, 0x70, 0xA8);

    private static readonly (float X, float Y)[] Lanterns = [(-60, -62), (195, -96), (-185, -165), (105, -285)];

    /// <summary>Where the home page lets its figures walk, in units from the middle of the screen.</summary>
    private static readonly Vector2[][] Ways =
    [
        [new(40, -166), new(120, -126), new(40, -86), new(120, -46), new(200, -6), new(270, 29)],
        [new(40, -166), new(-40, -126), new(-100, -86), new(-170, -2)],
        [new(40, -166), new(-40, -206), new(-120, -246), new(-40, -286), new(40, -326), new(-40, -366)],
        [new(40, -326), new(120, -366)],
    ];

    public static IEnumerable<Product> Products(string fingerprint) =>
    [
        .. PictureProducts.Sprite("images/ui/logo", fingerprint, 100 * Detail, DrawLogo),
        .. PictureProducts.Sprite("images/background/title", fingerprint, 100 * Detail, () => DrawGate(hasCompany: true)),
        .. PictureProducts.Sprite("images/background/home", fingerprint, 100 * Detail, () => DrawHome(isMorning: false)),
        .. PictureProducts.Sprite("images/background/ranch", fingerprint, 100 * Detail, DrawRanch),
        // Where stories play: before the gate, at home, deep below, and at home in the morning.
        .. PictureProducts.Sprite("drama/background/00001", fingerprint, 100 * Detail, () => DrawGate(hasCompany: false)),
        .. PictureProducts.Sprite("drama/background/00002", fingerprint, 100 * Detail, () => DrawHome(isMorning: false)),
        .. PictureProducts.Sprite("drama/background/00003", fingerprint, 100 * Detail, DrawHall),
        .. PictureProducts.Sprite("drama/background/00004", fingerprint, 100 * Detail, () => DrawHome(isMorning: true)),
    ];

    private static Picture DrawLogo() =>
        Sketch.Full(960, 200, sketch => Lettering.Write(sketch, "GLOAMVALE", 112, new SKColor(0xFF, 0xE4, 0x9A), new SKColor(0xF0, 0x84, 0x5C)));

    private static Picture DrawGate(bool hasCompany) => Sketch.Full(Width, Height, sketch =>
    {
        Sky.Draw(sketch, Width, Height, 0.72f);
        Sky.Moon(sketch, 190, -330, 150);
        Sky.Cloud(sketch, -330, -250, 210, new SKColor(0xFF, 0xC4, 0xC8, 0x90));
        Sky.Cloud(sketch, 380, -60, 250, new SKColor(0xFF, 0xD0, 0xB8, 0x90));
        Sky.Castle(sketch, -190, 190, 250, new SKColor(0x6E, 0x4A, 0x92));
        Sky.Hills(sketch, Width, 250, 170, 3, new SKColor(0x8C, 0x5C, 0xA0), new SKColor(0xC0, 0x80, 0xA8));
        Sky.Hills(sketch, Width, 400, 170, 8, new SKColor(0x5A, 0x48, 0x8C), new SKColor(0x7C, 0x5E, 0x9C));
        sketch.Draw(Paint(Low, clay => BuildHill(clay, hasCompany)), 0, 0);
        Sky.Glow(sketch, 28, 130, 330, new SKColor(0x70, 0xD0, 0xFF, 0x90));
        Sky.Glow(sketch, -268, 128, 150, Lamp);
        Sky.Glow(sketch, 304, 70, 150, Lamp);
        sketch.Shade(new SKRect(-Width / 2, Height / 2 - 420, Width / 2, Height / 2), 0, 0xB8);
    });

    private static void BuildHill(Clay clay, bool hasCompany)
    {
        var ground = new Vector3(0, -1.75f, 0);
        clay.At(ground, () =>
        {
            clay.Part().Ball(Grass, new Vector3(0, -4, -1), new Vector3(9, 4, 6));
            clay.Paint(() => clay.Chain(Path, [(new Vector3(0.1f, 0, -1.6f), 0.45f), (new Vector3(-0.1f, 0, 0.2f), 0.5f), (new Vector3(0.05f, -0.1f, 2), 0.62f), (new Vector3(0.3f, -0.5f, 3.6f), 0.75f), (new Vector3(0.1f, -1.2f, 5.2f), 0.9f)], 0));
            clay.At(new Vector3(0.1f, -0.06f, -1.9f), () => Scenery.Gate(clay));
            clay.At(new Vector3(-1.35f, -0.1f, -1.7f), () => Scenery.Pine(clay, 1.1f));
            clay.At(new Vector3(1.55f, -0.15f, -2.2f), () => Scenery.Pine(clay, 1.3f));
            clay.At(new Vector3(-1.75f, -0.25f, -0.4f), () => Scenery.RoundTree(clay, 1.05f));
            clay.At(new Vector3(1.7f, -0.2f, 0.1f), () => Scenery.Bush(clay, 1.6f));
            clay.At(new Vector3(-0.95f, -0.05f, 0.5f), () => Scenery.Lantern(clay));
            clay.At(new Vector3(1.05f, -0.04f, -0.7f), () => Scenery.Lantern(clay));
            clay.At(new Vector3(-1.3f, -0.15f, 1.6f), () => Scenery.Flowers(clay, "#FFE0EC"));
            clay.At(new Vector3(1.25f, -0.2f, 1.7f), () => Scenery.Flowers(clay, "#FFD870"));
            clay.At(new Vector3(1.5f, -0.25f, 2.2f), () => Scenery.Rock(clay, 0.22f));
            if (!hasCompany)
            {
                return;
            }
            // The hero and a fairy look at the gate from the path.
            Stand(clay, new Hero(), new Pose { Arms = new Sides(-12, 16), Sway = 0.6f, Flap = 0.8f }, 4.25f, new Vector3(-0.15f, 0, 1.4f), 0.85f, withGear: true);
            Stand(clay, Fairy.Blue, new Pose { Flap = 0.4f }, 2.6f, new Vector3(0.5f, 0.75f, 1.3f), 0.6f);
            Stand(clay, new Cat(), new Pose { Sway = 0.6f }, 3.6f, new Vector3(-0.78f, -0.02f, 1.75f), 0.8f);
        });
    }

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

    // Round terraces of grass on a cliff that hangs in the evening air.
    private static void Island(Clay clay, Material grass, ReadOnlySpan<(float X, float Y, float Radius)> terraces)
    {
        clay.Part();
        foreach (var (x, y, radius) in terraces)
        {
            clay.Ball(Cliff, On(x, y) + new Vector3(0, -0.2f, 0), new Vector3(radius * 0.95f, 1.5f, radius * 0.95f), 0.3f);
        }

        clay.Carve(() => clay.Box(Cliff, new Vector3(0, 0.9f, 0), new Vector3(12, 1, 12), 0));
        clay.Part();
        foreach (var (x, y, radius) in terraces)
        {
            clay.Disc(grass, On(x, y) + new Vector3(0, -0.15f, 0), radius, 0.15f, 0.1f, 0.3f);
        }
    }

    private static void Put(Clay clay, float x, float y, Action<Clay> shape, float turn = 0, float size = 1) =>
        clay.In(Matrix4x4.CreateScale(size) * Clay.Turn(new Vector3(0, turn, 0)) * Matrix4x4.CreateTranslation(On(x, y)), () => shape(clay));

    /// <summary>The place on the ground that shows at a point of the screen.</summary>
    private static Vector3 On(float x, float y) => new(x / 100, 0, -y / 100 / MathF.Sin(MathF.PI / 6));

    private static void Stand(Clay clay, Figure figure, Pose pose, float facing, Vector3 place, float size, bool withGear = false) =>
        clay.In(Figure.Place(pose, facing) * Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(place), () =>
        {
            figure.Shape(clay, pose);
            if (withGear && figure.Gear(pose) is { } gear)
            {
                clay.In(gear.Weapon, () => Weapons.Swords[2](clay));
            }
        });

    private static Picture Paint(View view, Action<Clay> build)
    {
        var clay = new Clay();
        build(clay);
        return Painter.Paint(clay, view, -Width / 2, -Height / 2, Width, Height);
    }
}
