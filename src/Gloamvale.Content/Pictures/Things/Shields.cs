using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>Shields around the origin, facing z.</summary>
internal static class Shields
{
    /// <summary>By picture number, from 1 on.</summary>
    public static readonly Action<Clay>[] All =
    [
        clay => Round(clay, Paints.Wood, Paints.DarkWood, Paints.Iron),
        clay => Round(clay, Paints.Leather, Paints.DarkWood, Paints.Copper),
        clay => Kite(clay, Paints.Blue, Paints.Steel, Paints.Silver),
        clay => Kite(clay, Paints.Red, Paints.Gold, Paints.Gem("#FFE27A")),
        clay => Round(clay, Paints.Iron, Paints.Steel, Paints.Gem("#7BE0FF")),
        Scale,
        clay => Tower(clay, Paints.Green, Paints.Copper),
        clay => Kite(clay, Paints.Black, Paints.Violet, Paints.Gem("#FF4E8A")),
        clay => Tower(clay, Paints.White, Paints.Gold),
        clay => Round(clay, new Material(Palette.Parse("#A8F0FF")) { Glow = 0.25f, Gloss = 0.9f }, Paints.Silver, Paints.Gem("#FFFFFF")),
    ];

    private static void Round(Clay clay, Material board, Material rim, Material boss)
    {
        clay.Part().Ball(board, new Vector3(0, 0, -0.05f), new Vector3(0.215f, 0.215f, 0.09f));
        clay.Carve(() => clay.Box(board, new Vector3(0, 0, -0.21f), new Vector3(0.4f, 0.4f, 0.18f), 0));
        clay.Part().Ring(rim, new Vector3(0, 0, -0.02f), 0.2f, 0.026f, turn: new Vector3(90, 0, 0));
        clay.Part().Ball(boss, new Vector3(0, 0, 0.04f), new Vector3(0.065f, 0.065f, 0.04f));
    }

    private static void Kite(Clay clay, Material field, Material rim, Material charge)
    {
        ReadOnlySpan<Vector2> corners = [new(-0.19f, 0.2f), new(-0.18f, -0.02f), new(-0.11f, -0.16f), new(0, -0.25f), new(0.11f, -0.16f), new(0.18f, -0.02f), new(0.19f, 0.2f)];
        clay.Part().Plate(rim, Matrix4x4.Identity, corners, 0.03f, 0.015f);
        clay.Part().Plate(field, Matrix4x4.CreateScale(0.78f) * Matrix4x4.CreateTranslation(0, 0.005f, 0.02f), corners, 0.03f, 0.015f);
        clay.Part().Crystal(charge, new Vector3(0, 0.01f, 0.035f), 0.045f, 0.085f, 4, 0.1f);
    }

    private static void Tower(Clay clay, Material field, Material rim)
    {
        clay.Part().Box(rim, Vector3.Zero, new Vector3(0.18f, 0.24f, 0.026f), 0.02f);
        clay.Part().Box(field, new Vector3(0, 0, 0.02f), new Vector3(0.145f, 0.205f, 0.024f), 0.02f);
        clay.Part().Box(rim, new Vector3(0, 0, 0.035f), new Vector3(0.02f, 0.2f, 0.022f), 0.01f);
        clay.Box(rim, new Vector3(0, 0.04f, 0.035f), new Vector3(0.14f, 0.02f, 0.022f), 0.01f);
    }

    private static void Scale(Clay clay)
    {
        var scale = new Material(Palette.Parse("#3FB59A")) { Gloss = 0.6f };
        clay.Part().Ring(Paints.Gold, Vector3.Zero, 0.2f, 0.028f, turn: new Vector3(90, 0, 0));
        for (var row = 0; row < 5; row++)
        {
            for (var i = 0; i < 4; i++)
            {
                var place = new Vector2((i - 1.5f + row % 2 * 0.5f - 0.25f) * 0.1f, 0.15f - row * 0.075f);
                if (place.Length() < 0.19f)
                {
                    clay.Part().Ball(scale, new Vector3(place, 0.02f + row * 0.008f), new Vector3(0.058f, 0.064f, 0.024f));
                }
            }
        }
    }
}
