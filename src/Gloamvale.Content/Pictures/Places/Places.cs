using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Signs;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

/// <summary>The pictures behind whole screens, half as fine again as the interface's 720 by 1280 units.</summary>
internal static partial class Places
{
    private const float Detail = 1.5f;
    private const int Width = (int)(720 * Detail);
    private const int Height = (int)(1280 * Detail);

    // Figures at home stand 100 units to the floor cell; the ground there is half as high as it is wide.
    private static readonly View Homely = new(100 * Detail, 30) { Outline = 2.6f };
    private static readonly View Low = new(190 * Detail, 9) { Outline = 3.2f };

    private static readonly Material Grass = new(Palette.Parse("#86BE78")) { Gloss = 0, Shade = Palette.Parse("#4C7E84") };
    private static readonly Material Cliff = new(Palette.Parse("#A27C86")) { Gloss = 0, Shade = Palette.Parse("#5C4478") };
    private static readonly Material Path = new(Palette.Parse("#EBD3B2")) { Gloss = 0, Shade = Palette.Parse("#A08A9C") };

    private static readonly SKColor Lamp = new(0xFF, 0xC8, 0x70, 0xA8);

    public static IEnumerable<Product> Products(string fingerprint) =>
    [
        .. PictureProducts.Sprite("images/ui/logo", fingerprint, 100 * Detail, DrawLogo),
        .. PictureProducts.Sprite("images/background/title", fingerprint, 100 * Detail, () => DrawGate(isMorning: false, hasCompany: true)),
        .. PictureProducts.Sprite("images/background/title_day", fingerprint, 100 * Detail, () => DrawGate(isMorning: true, hasCompany: true)),
        .. HomeProducts(fingerprint),
        .. PictureProducts.Sprite("images/background/ranch", fingerprint, 100 * Detail, () => DrawRanch(isMorning: false)),
        .. PictureProducts.Sprite("images/background/ranch_day", fingerprint, 100 * Detail, () => DrawRanch(isMorning: true)),
        .. PictureProducts.Sprite("images/background/vale", fingerprint, 100 * Detail, () => DrawVale(isMorning: false)),
        .. PictureProducts.Sprite("images/background/vale_day", fingerprint, 100 * Detail, () => DrawVale(isMorning: true)),
        // Where stories play: before the gate, and deep below. The village brings its own.
        .. PictureProducts.Sprite("drama/background/00001", fingerprint, 100 * Detail, () => DrawGate(isMorning: false, hasCompany: false)),
        .. PictureProducts.Sprite("drama/background/00003", fingerprint, 100 * Detail, DrawHall),
    ];

    private static Picture DrawLogo() =>
        Sketch.Full(960, 200, sketch => Lettering.Write(sketch, "GLOAMVALE", 112, new SKColor(0xFF, 0xE4, 0x9A), new SKColor(0xF0, 0x84, 0x5C)));

    // The vale from afar, around the game and before a scene that has no floor to name.
    private static Picture DrawVale(bool isMorning) => Sketch.Full(Width, Height, sketch =>
    {
        Sky.Draw(sketch, Width, Height, 0.82f, isMorning);
        if (isMorning)
        {
            Sky.Sun(sketch, -200, -380, 220);
            Sky.Cloud(sketch, 300, -120, 230, new SKColor(0xFF, 0xFF, 0xFF, 0xC0));
            Sky.Cloud(sketch, -360, 150, 190, new SKColor(0xFF, 0xFF, 0xFF, 0xC0));
            Sky.Castle(sketch, 220, 575, 220, new SKColor(0x9C, 0xB0, 0xD8));
            Sky.Hills(sketch, Width, 600, 170, 5, new SKColor(0x8C, 0xC0, 0xB8), new SKColor(0xB4, 0xD8, 0xBC));
            Sky.Hills(sketch, Width, 760, 190, 2, new SKColor(0x64, 0xA4, 0x9C), new SKColor(0x8C, 0xC0, 0xA4));
            Sky.Hills(sketch, Width, 920, 200, 9, new SKColor(0x4A, 0x86, 0x80), new SKColor(0x5C, 0x98, 0x84));
            return;
        }

        Sky.Moon(sketch, -200, -380, 120);
        Sky.Cloud(sketch, 300, -120, 230, new SKColor(0xFF, 0xC4, 0xC8, 0x80));
        Sky.Cloud(sketch, -360, 150, 190, new SKColor(0xFF, 0xD0, 0xB8, 0x80));
        Sky.Castle(sketch, 220, 575, 220, new SKColor(0x6E, 0x4A, 0x92));
        Sky.Hills(sketch, Width, 600, 170, 5, new SKColor(0x8C, 0x5C, 0xA0), new SKColor(0xC0, 0x80, 0xA8));
        Sky.Hills(sketch, Width, 760, 190, 2, new SKColor(0x5A, 0x48, 0x8C), new SKColor(0x7C, 0x5E, 0x9C));
        Sky.Hills(sketch, Width, 920, 200, 9, new SKColor(0x33, 0x2E, 0x62), new SKColor(0x1E, 0x22, 0x34));
    });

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

    private static Picture Paint(View view, Action<Clay> build)
    {
        var clay = new Clay();
        build(clay);
        return Painter.Paint(clay, view, -Width / 2, -Height / 2, Width, Height);
    }
}
