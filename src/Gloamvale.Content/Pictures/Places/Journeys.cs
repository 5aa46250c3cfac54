using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

/// <summary>Wide views of the lands beyond the vale, for expeditions.</summary>
internal static class Journeys
{
    private const int Width = 1080;
    private const int Height = 540;
    private const float PixelsPerUnit = 150;

    private static readonly View View = new(150, 10) { Outline = 2.4f };

    private static readonly (string Ground, SKColor Far, SKColor Near, Action<Clay> Build)[] Lands =
    [
        ("#7FB872", new(0x7E, 0x62, 0xA8), new(0x56, 0x74, 0x96), Forest),
        ("#DCEBFA", new(0x8C, 0x8C, 0xD0), new(0x9C, 0xB8, 0xE4), Snow),
        ("#8E6070", new(0x7A, 0x3E, 0x74), new(0x9A, 0x4C, 0x60), Ashes),
        ("#DFC48E", new(0xA0, 0x68, 0x98), new(0xC8, 0x90, 0x94), Ruins),
        ("#6C5A8C", new(0x4A, 0x38, 0x80), new(0x5C, 0x40, 0x7C), Castle),
    ];

    public static IEnumerable<Product> Products(string fingerprint) =>
        Lands.SelectMany((land, i) => (IEnumerable<Product>)
        [
            .. PictureProducts.Sprite($"images/expedition/{i + 1:D5}", fingerprint, PixelsPerUnit, () => Draw(i, isMorning: false)),
            .. PictureProducts.Sprite($"images/expedition/{i + 1:D5}_day", fingerprint, PixelsPerUnit, () => Draw(i, isMorning: true)),
        ]);

    private static Picture Draw(int land, bool isMorning) => Sketch.Full(Width, Height, sketch =>
    {
        var (ground, far, near, build) = Lands[land];
        Sky.Draw(sketch, Width, Height, 0.95f, isMorning);
        if (isMorning)
        {
            (far, near) = (new SKColor(0xA8, 0xC4, 0xDC), new SKColor(0x8C, 0xB0, 0xC8));
            Sky.Sun(sketch, 330 - land * 150, -150, 90);
        }
        else
        {
            Sky.Moon(sketch, 330 - land * 150, -150, 52);
        }

        Sky.Cloud(sketch, -330 + land * 120, -90, 130, isMorning ? new SKColor(0xFF, 0xFF, 0xFF, 0xC0) : new SKColor(0xFF, 0xD0, 0xC8, 0x90));
        Sky.Hills(sketch, Width, 120, 130, land * 3 + 1, far, far);
        Sky.Hills(sketch, Width, 190, 90, land * 5 + 2, near, near);
        var clay = new Clay();
        clay.At(new Vector3(0, -1.1f, 0), () =>
        {
            clay.Part().Ball(new Material(Palette.Parse(ground)) { Gloss = 0 }, new Vector3(0, -3, -1), new Vector3(9, 3, 4));
            build(clay);
        });
        sketch.Draw(Painter.Paint(clay, View, -Width / 2, -Height / 2, Width, Height), 0, 0);
    });

    private static void Forest(Clay clay)
    {
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(-2.9f, 0, 0.95f), (-1.9f, -1, 0.8f), (2.2f, -0.8f, 0.85f), (3, 0.2f, 1)])
        {
            clay.At(new Vector3(x, -0.1f, z), () => Scenery.RoundTree(clay, size));
        }

        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.9f, -1.4f), (0.9f, -1.5f), (1.5f, 0.2f)])
        {
            clay.At(new Vector3(x, -0.05f, z), () => Scenery.Pine(clay, 0.8f));
        }

        clay.At(new Vector3(-0.3f, 0, 1), () => Scenery.Flowers(clay, "#FFE0EC"));
    }

    private static void Snow(Clay clay)
    {
        var snow = new Material(Palette.Parse("#F4FAFF")) { Gloss = 0 };
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(-2.8f, 0, 1), (-1.7f, -0.9f, 0.8f), (1.1f, -1.2f, 0.75f), (2.4f, -0.3f, 1)])
        {
            clay.At(new Vector3(x, -0.1f, z), () =>
            {
                Scenery.Pine(clay, size);
                clay.Part().Limb(snow, new Vector3(0, 1.5f, 0) * size, new Vector3(0, 1.97f, 0) * size, 0.2f * size, 0.03f);
            });
        }

        clay.At(new Vector3(0, 0, 0.6f), () => Scenery.Lantern(clay));
    }

    private static void Ashes(Clay clay)
    {
        var basalt = new Material(Palette.Parse("#5E4058")) { Gloss = 0.05f };
        var fire = new Material(Palette.Parse("#FF8A3C")) { Glow = 1 };
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(-2.5f, -0.4f, 1.2f), (2.3f, -0.8f, 1.5f), (0.7f, -1.4f, 0.8f)])
        {
            clay.Part().Limb(basalt, new Vector3(x, -0.1f, z), new Vector3(x, size, z), size * 0.75f, size * 0.22f);
            clay.Part().Ball(fire, new Vector3(x, size * 1.2f, z), new Vector3(size * 0.17f, size * 0.06f, size * 0.17f));
        }
        clay.Part().Ball(fire, new Vector3(-0.6f, -0.03f, 0.9f), new Vector3(0.7f, 0.06f, 0.3f));
    }

    private static void Ruins(Clay clay)
    {
        var stone = new Material(Palette.Parse("#E8D8B8")) { Gloss = 0 };
        foreach (var (x, z, height) in (ReadOnlySpan<(float, float, float)>)[(-2.6f, -0.2f, 1.5f), (-1.6f, -0.8f, 0.8f), (0.9f, -0.9f, 1.6f), (1.9f, -0.6f, 1.6f), (2.9f, 0.1f, 0.6f)])
        {
            clay.Part().Limb(stone, new Vector3(x, 0, z), new Vector3(x, height, z), 0.19f, 0.17f);
            clay.Part().Box(stone, new Vector3(x, height + 0.15f, z), new Vector3(0.28f, 0.08f, 0.28f), 0.03f);
        }
        clay.Part().Box(stone, new Vector3(1.4f, 1.95f, -0.75f), new Vector3(0.85f, 0.12f, 0.26f), 0.04f);
        clay.At(new Vector3(-0.4f, 0, 0.5f), () => Scenery.Rock(clay, 0.28f));
    }

    private static void Castle(Clay clay)
    {
        clay.At(new Vector3(0, 0, -0.8f), () => Scenery.Gate(clay));
        foreach (var x in (ReadOnlySpan<float>)[-1.7f, 1.7f])
        {
            clay.At(new Vector3(x, 0, 0), () => Scenery.Lantern(clay));
        }

        foreach (var x in (ReadOnlySpan<float>)[-2.7f, 2.7f])
        {
            clay.At(new Vector3(x, -0.1f, -0.5f), () => Scenery.Pine(clay, 1));
        }
    }
}
