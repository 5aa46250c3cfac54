/*
 * Shapes and colours the tiles of a lava cave for TileSet, which supplies the kind of tile or the
 * ends of an edge. Each Shape method adds solids to the Clay it is given, in a cell that runs from
 * -0.5 to 0.5 on X and Z around its middle, with Y upwards. A wide slab goes in first and the
 * pieces above it leave gaps, so its colour becomes the joints. Variation comes from kind and from
 * fixed seeds, so the same kind gives the same shape again.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Basalt that has not finished cooling.</summary>
internal sealed class EmberHalls() : TileSet(5)
{
    private static readonly Material Basalt = new(Palette.Parse("#62504F")) { Gloss = 0, Shade = Palette.Parse("#34222E") };
    private static readonly Material Ash = new(Palette.Parse("#6A5856")) { Gloss = 0, Shade = Palette.Parse("#3A2632") };
    private static readonly Material Glow = new(Palette.Parse("#FF8A3C")) { Glow = 0.95f };
    private static readonly Material Smoulder = new(Palette.Parse("#6E2620")) { Flat = true };
    private static readonly Material Lava = new(Palette.Parse("#B4401E")) { Flat = true };
    private static readonly Material Rock = new(Palette.Parse("#2A1C26")) { Gloss = 0.05f };
    private static readonly Material Rim = new(Palette.Parse("#96706A")) { Gloss = 0.05f, Shade = Palette.Parse("#7A3430") };
    private static readonly Material Pillar = new(Palette.Parse("#463038")) { Gloss = 0.1f };

    protected override WaterColors Water { get; } = new("#3A1C20", "#FFC03A", "#F2642C", "#FFF3A8");

    /// <summary>
    /// The Litter entries draw nothing here: each is a function that paints a new picture from the
    /// Random it is given.
    /// </summary>
    protected override Func<Random, Picture>[] Scatter { get; } =
        [Stains.Crack("#FFA040", glow: "#D83C1C"), Litter.Pebbles("#E0622E", glow: 0.8f), Stains.Crack("#33222C"), Stains.Patch("#7C7070", "#948886"), Litter.Bones("#9A8C88", hasSkull: false)];

    protected override Func<Random, Picture>[] Heaps { get; } =
        [Litter.Spikes("#7A6084"), Litter.Embers("#4A3840", "#FF7A2E"), Litter.Bones("#A89A94", hasSkull: true), Litter.Embers("#6A5458", "#F2542A")];

    // One plate of crust on each cell. The fire below shows in the joints, and most where four plates meet.
    protected override void ShapeFloor(Clay clay, int kind)
    {
        // The half size of 0.9 reaches past the cell's edge at 0.5, so no gap opens between cells.
        // The top lies at -0.1 + 0.08 = -0.02.
        clay.Box(Smoulder, new Vector3(0, -0.1f, 0), new Vector3(0.9f, 0.08f, 0.9f), 0.01f);
        clay.Paint(() =>
        {
            // The index gives the four corners: 0 is (-0.5, -0.5), 1 is (0.5, -0.5), 2 is (-0.5,
            // 0.5). Four cells each show a quarter of the same spot. The small glow comes after
            // the lava because later paint covers earlier paint.
            for (var i = 0; i < 4; i++)
            {
                clay.Ball(Lava, new Vector3(i % 2 - 0.5f, 0, i / 2 - 0.5f), 0.17f);
                clay.Ball(Glow, new Vector3(i % 2 - 0.5f, 0, i / 2 - 0.5f), 0.05f);
            }
        });
        var random = new Random(kind + 3);
        List<Vector2> corners = [];
        // Each quarter turn adds two points, near (0.48, 0.385) and (0.385, 0.48), which cut off
        // one corner of the square. They follow one another around the plate, so the outline
        // doesn't cross itself; keep that order.
        for (var i = 0; i < 4; i++)
        {
            var turn = Matrix3x2.CreateRotation(i * MathF.PI / 2);
            corners.Add(Vector2.Transform(new Vector2(random.Between(0.468f, 0.492f), random.Between(0.32f, 0.45f)), turn));
            corners.Add(Vector2.Transform(new Vector2(random.Between(0.32f, 0.45f), random.Between(0.468f, 0.492f)), turn));
        }

        // The outline is drawn upright in X and Y. The turn lays it flat, with its Y becoming -Z,
        // and only then is it lowered.
        clay.Part().Plate(kind == 1 ? Ash : Basalt, Matrix4x4.CreateRotationX(-MathF.PI / 2) * Matrix4x4.CreateTranslation(0, -0.035f, 0), [.. corners], 0.04f, 0.02f);
    }

    // The rarest plates have begun to split at their corners.
    protected override void PaintFloor(Sketch sketch, int kind)
    {
        Stains.PaintGrain(sketch, kind, 14);
        if (kind == 2)
        {
            Stains.PaintCrack(sketch, new Random(2), new SKPoint(-52, -52), new SKPoint(-18, -24), 3, "#FF9238", "#C0381C");
            Stains.PaintCrack(sketch, new Random(5), new SKPoint(52, 52), new SKPoint(34, 22), 2.6f, "#FF9238", "#C0381C");
        }
    }

    protected override void ShapeWallTop(Clay clay, int kind)
    {
        clay.Box(new Material(Palette.Parse("#1C1018")) { Gloss = 0 }, new Vector3(0, -0.1f, 0), new Vector3(0.9f, 0.08f, 0.9f), 0.01f);
        // The ember is painted before the rocks are added, so it colours the slab and shows
        // through the cross between them.
        if (kind == 1)
        {
            clay.Paint(() => clay.Ball(Smoulder, Vector3.Zero, 0.34f));
        }

        for (var i = 0; i < 4; i++)
        {
            // Centres lie at -0.25 and 0.25, and the turns are 11, 4, -3 and -10 degrees, so no
            // two blocks line up.
            clay.Part().Box(Rock, new Vector3(i % 2 * 0.5f - 0.25f, -0.05f, i / 2 * 0.5f - 0.25f), new Vector3(0.222f, 0.06f, 0.222f), 0.06f, turn: new Vector3(0, 11 - i * 7, 0));
        }
    }

    protected override void ShapeWallEdge(Clay clay, Vector2 from, Vector2 to)
    {
        foreach (var (number, middle, half) in Stones(from, to, 0.2f))
        {
            // The heights repeat after four stones: number * 3 % 4 gives 0, 3, 2, 1, so neighbours
            // differ by at least 0.008.
            clay.Part().Box(Rim, middle + new Vector3(0, 0.01f + number * 3 % 4 * 0.008f, 0), half + new Vector3(-0.003f, 0.06f, -0.003f), 0.03f);
        }
    }

    protected override void ShapeWallFace(Clay clay)
    {
        clay.Box(Glow, new Vector3(0, 0.3f, -0.14f), new Vector3(0.9f, 0.5f, 0.08f), 0.01f);
        // Three columns of basalt, each broken at another height.
        ReadOnlySpan<(float Left, float Right, float Break)> columns = [(-0.5f, -0.2f, 0.22f), (-0.2f, 0.22f, 0.37f), (0.22f, 0.5f, 0.15f)];
        foreach (var (left, right, height) in columns)
        {
            // A lower and an upper piece sit 0.31 from the break but are only 0.3 in half height,
            // which leaves a glowing slit of 0.02. For a break at 0.22 the lower one ends at 0.21
            // and the upper one starts at 0.23, before they are turned opposite ways.
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Box(Pillar, new Vector3((left + right) / 2, height + side * 0.31f, -0.03f), new Vector3((right - left) / 2 - 0.01f, 0.3f, 0.06f), 0.055f, turn: new Vector3(0, side * 12, side * 2));
            }
        }
    }
}
