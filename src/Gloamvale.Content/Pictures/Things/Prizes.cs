using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>What the story's end brings, drawn large enough to fill a window.</summary>
internal static class Prizes
{
    private const int Size = 480;
    private static readonly View View = new(Size, 14) { Outline = 6 };

    public static IEnumerable<Product> Products(string fingerprint) =>
    [
        .. PictureProducts.Plain("images/ui/prize_trophy", fingerprint, () => Draw(EggCup, Matrix4x4.Identity)),
        .. PictureProducts.Plain("images/ui/prize_helm", fingerprint, () => Draw(Hats.All[150], Matrix4x4.CreateTranslation(0, -0.41f, 0) * Clay.Turn(new Vector3(0, -16, 0)))),
    ];

    private static Picture Draw(Action<Clay> shape, Matrix4x4 place)
    {
        var clay = new Clay();
        clay.In(place, () => shape(clay));
        return Painter.Paint(clay, View, -Size / 2, -Size / 2, Size, Size);
    }

    /// <summary>The sun rises out of it.</summary>
    private static void EggCup(Clay clay)
    {
        var sun = new Material(Palette.Parse("#FFF3C8")) { Glow = 0.45f, Gloss = 0.6f };
        var ray = new Material(Palette.Parse("#FF9A3C")) { Glow = 0.6f };
        for (var i = -3; i <= 3; i++)
        {
            var way = new Vector3(MathF.Sin(i * 0.42f), MathF.Cos(i * 0.42f), 0);
            var middle = new Vector3(0, 0.15f, -0.03f);
            clay.Part().Limb(ray, middle + way * 0.225f, middle + way * (i % 2 == 0 ? 0.3f : 0.27f), 0.022f, 0.008f);
        }

        clay.Part().Ball(sun, new Vector3(0, 0.13f, 0), new Vector3(0.16f, 0.205f, 0.16f));
        clay.Part().Ball(Paints.Gold, new Vector3(0, 0.08f, 0), new Vector3(0.205f, 0.23f, 0.205f));
        clay.Carve(() => clay.Box(Paints.Gold, new Vector3(0, 0.4f, 0), new Vector3(0.4f, 0.3f, 0.4f), 0));
        clay.Limb(Paints.Gold, new Vector3(0, -0.13f, 0), new Vector3(0, -0.25f, 0), 0.035f, 0.035f, 0.04f);
        clay.Disc(Paints.Gold, new Vector3(0, -0.28f, 0), 0.12f, 0.015f, 0.012f, 0.06f);
        clay.Part().Ring(Paints.Gold, new Vector3(0, 0.1f, 0), 0.2f, 0.02f);
        clay.Part().Ring(Paints.Gold, new Vector3(0, -0.19f, 0), 0.045f, 0.016f);
        clay.Part().Crystal(Paints.Gem("#FF4E5E"), new Vector3(0, 0, 0.19f), 0.04f, 0.055f, 4, 0.1f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ring(Paints.Gold, new Vector3(side * 0.235f, 0, 0), 0.075f, 0.022f, turn: new Vector3(90, 0, 0));
        }

        clay.Part().Disc(Paints.DarkWood, new Vector3(0, -0.36f, 0), 0.2f, 0.06f, 0.02f);
        clay.Paint(() => clay.Box(Paints.Gold, new Vector3(0, -0.362f, 0.2f), new Vector3(0.09f, 0.026f, 0.06f), 0.005f));
    }
}
