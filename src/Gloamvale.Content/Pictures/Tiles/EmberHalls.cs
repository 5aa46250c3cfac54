using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Basalt that has not finished cooling.</summary>
internal sealed class EmberHalls() : TileSet(5)
{
    private static readonly Material Basalt = new(Palette.Parse("#8D7480")) { Gloss = 0.05f, Shade = Palette.Parse("#5C4462") };
    private static readonly Material Ash = new(Palette.Parse("#9A818A")) { Gloss = 0.05f, Shade = Palette.Parse("#66506C") };
    private static readonly Material Glow = new(Palette.Parse("#FF8A3C")) { Glow = 0.95f };
    private static readonly Material Smoulder = new(Palette.Parse("#A8483A")) { Glow = 0.8f };
    private static readonly Material Dim = new(Palette.Parse("#5A3348")) { Gloss = 0 };
    private static readonly Material Rock = new(Palette.Parse("#3D2A3E")) { Gloss = 0.05f };
    private static readonly Material Rim = new(Palette.Parse("#C89A8E")) { Gloss = 0.05f, Shade = Palette.Parse("#8A5A6A") };
    private static readonly Material Pillar = new(Palette.Parse("#6E4C5C")) { Gloss = 0.1f };

    protected override WaterColors Water { get; } = new("#5A3440", "#FFC03A", "#F2642C", "#FFF3A8");

    protected override void ShapeFloor(Clay clay, int kind)
    {
        clay.Box(kind == 2 ? Smoulder : Dim, new Vector3(0, -0.1f, 0), new Vector3(0.9f, 0.08f, 0.9f), 0.01f);
        ReadOnlySpan<(float X, float Z, float Width, float Depth)> slabs = kind switch
        {
            0 => [(-0.5f, -0.5f, 0.62f, 0.62f), (0.12f, -0.5f, 0.38f, 0.4f), (0.12f, -0.1f, 0.38f, 0.6f), (-0.5f, 0.12f, 0.62f, 0.38f)],
            1 => [(-0.5f, -0.5f, 0.4f, 0.55f), (-0.1f, -0.5f, 0.6f, 0.45f), (-0.5f, 0.05f, 0.4f, 0.45f), (-0.1f, -0.05f, 0.6f, 0.55f)],
            _ => [(-0.5f, -0.5f, 0.5f, 0.42f), (0, -0.5f, 0.5f, 0.6f), (-0.5f, -0.08f, 0.5f, 0.58f), (0, 0.1f, 0.5f, 0.4f)],
        };
        for (var i = 0; i < slabs.Length; i++)
        {
            var (x, z, width, depth) = slabs[i];
            clay.Part().Box(i % 2 == 0 ? Basalt : Ash, new Vector3(x + width / 2, -0.04f, z + depth / 2), new Vector3(width / 2 - 0.014f, 0.04f, depth / 2 - 0.014f), 0.035f, turn: new Vector3(0.8f - i * 0.5f, 0, i * 0.5f - 0.7f));
        }
    }

    protected override void ShapeWallTop(Clay clay, int kind)
    {
        clay.Box(new Material(Palette.Parse("#2A1B30")) { Gloss = 0 }, new Vector3(0, -0.1f, 0), new Vector3(0.9f, 0.08f, 0.9f), 0.01f);
        for (var i = 0; i < 9; i++)
        {
            var (x, z) = ((i % 3 - 1) / 3f, (i / 3 - 1) / 3f);
            clay.Part().Disc(Rock, new Vector3(x, -0.05f + (i * 5 + kind * 3) % 4 * 0.006f, z), 0.158f, 0.04f, 0.03f);
        }
    }

    protected override void ShapeWallEdge(Clay clay, Vector2 from, Vector2 to)
    {
        foreach (var (number, middle, half) in Stones(from, to, 0.2f))
        {
            clay.Part().Box(Rim, middle + new Vector3(0, 0.01f + number * 3 % 4 * 0.008f, 0), half + new Vector3(-0.003f, 0.06f, -0.003f), 0.03f);
        }
    }

    protected override void ShapeWallFace(Clay clay)
    {
        clay.Box(Glow, new Vector3(0, 0.3f, -0.14f), new Vector3(0.9f, 0.5f, 0.08f), 0.01f);
        for (var i = -1; i < 7; i++)
        {
            var x = -0.5f + i / 6f;
            clay.Part().Box(Pillar, new Vector3(x, 0.3f, -0.03f + i % 2 * 0.014f), new Vector3(0.079f, 0.5f, 0.06f), 0.022f);
            clay.Part().Box(Pillar, new Vector3(x, (i + 6) * 3 % 4 * 0.06f + 0.02f, 0.0f), new Vector3(0.08f, 0.08f, 0.06f), 0.022f);
        }
    }
}
