/*
 * Supplies the shapes, colours and loose things of tile set 3, from which TileSet paints the
 * tiles. Floors are single slabs with brass at the corners and painted veins, and wall fronts have
 * half pillars at both edges. Several pieces are centred on the cell's border on purpose: each
 * tile shows a part, and its neighbours complete it. Chance plays no part in the modelled shapes,
 * and the veins are seeded by kind, so each tile comes out the same every time.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Black marble and crimson carpets: somebody here expects visitors.</summary>
internal sealed class ThroneKeep() : TileSet(3)
{
    private static readonly Material Slab = new(Palette.Parse("#8A6F92")) { Gloss = 0.2f, Shade = Palette.Parse("#5A4270") };
    private static readonly Material Dark = new(Palette.Parse("#77608A")) { Gloss = 0.2f, Shade = Palette.Parse("#4C3866") };
    private static readonly Material Joint = new(Palette.Parse("#43305A")) { Gloss = 0 };
    private static readonly Material Carpet = new(Palette.Parse("#B83A5A")) { Gloss = 0, Shade = Palette.Parse("#74285A") };
    private static readonly Material Gold = new(Palette.Parse("#E8B44A")) { Gloss = 0.5f };
    private static readonly Material Brass = new(Palette.Parse("#B88E62")) { Gloss = 0.1f };
    private static readonly Material Top = new(Palette.Parse("#2C1E3E")) { Gloss = 0.1f };
    private static readonly Material Gap = new(Palette.Parse("#1E142C")) { Gloss = 0 };
    private static readonly Material Rim = new(Palette.Parse("#C89AB4")) { Gloss = 0.2f, Shade = Palette.Parse("#7E4E86") };
    private static readonly Material Face = new(Palette.Parse("#5A3E6E")) { Gloss = 0.1f };

    protected override WaterColors Water { get; } = new("#4C3460", "#D05A9C", "#8A2E78", "#FFD4EC");

    protected override Func<Random, Picture>[] Scatter { get; } =
        [Stains.Leaves("#A83E60", "#923658"), Stains.Crack("#4A3660"), Litter.Pebbles("#A088AA"), Stains.Patch("#66507A", "#7C6490")];

    protected override Func<Random, Picture>[] Heaps { get; } =
        [Litter.Candles("#E2CCC8"), Litter.FallenPillar("#B496B4"), Litter.Bones("#C8B8C8", hasSkull: true), Litter.Rubble("#9A80A4")];

    protected override void ShapeFloor(Clay clay, int kind)
    {
        clay.Box(Joint, new Vector3(0, -0.1f, 0), new Vector3(0.8f, 0.08f, 0.8f), 0.01f);
        // Kinds other than 0 share the dark slab and are told apart by their grain and vein.
        Pave(clay, [kind == 0 ? Slab : Dark], [(-0.5f, -0.5f, 1, 1)]);
        for (var i = 0; i < 4; i++)
        {
            // The remainder and the whole division give the four corners: i = 0 to 3 yields (-0.5,
            // -0.5), (0.5, -0.5), (-0.5, 0.5) and (0.5, 0.5). Each tile shows a quarter of every
            // diamond, and four tiles meet to form a whole one.
            clay.Part().Box(Brass, new Vector3(i % 2 - 0.5f, 0, i / 2 - 0.5f), new Vector3(0.055f, 0.012f, 0.055f), 0.008f, turn: new Vector3(0, 45, 0));
        }
    }

    // Veins in the marble.
    protected override void PaintFloor(Sketch sketch, int kind)
    {
        Stains.PaintGrain(sketch, kind, 10);
        // The vein has a generator seeded by the kind, so it does not depend on how many numbers
        // the grain used. Kind 0 runs from the south-west to the north-east, the others from the
        // north-west to the south-east.
        Stains.PaintCrack(sketch, new Random(kind), new SKPoint(-50, kind == 0 ? 30 : -38), new SKPoint(46, kind == 0 ? -34 : 20), 2, kind == 0 ? "#947A9C" : "#846C96");
    }

    protected override void ShapeWallTop(Clay clay, int kind)
    {
        clay.Box(Gap, new Vector3(0, -0.1f, 0), new Vector3(0.8f, 0.08f, 0.8f), 0.01f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.25f, -0.25f), (0.25f, -0.25f), (-0.25f, 0.25f), (0.25f, 0.25f)])
        {
            // Only kind 1 has strongly rounded plates. Gaps are 0.028 wide, both between the
            // plates and across the cell's edges.
            clay.Part().Box(Top, new Vector3(x, -0.04f, z), new Vector3(0.236f, 0.04f, 0.236f), kind == 1 ? 0.08f : 0.03f);
        }
    }

    protected override void ShapeWallEdge(Clay clay, Vector2 from, Vector2 to)
    {
        // The Y of these ground points is z in the model.
        var half = (to - from) / 2;
        clay.Part().Box(Rim, new Vector3((from.X + to.X) / 2, 0.01f, (from.Y + to.Y) / 2), new Vector3(half.X, 0.06f, half.Y), 0.03f);
        // Only the middles of the stones are used, to space the studs evenly: a side of length 1
        // gets four. They sit at 0.07, the top of the rim, so their upper halves stick out.
        foreach (var (_, middle, _) in Stones(from, to, 0.25f))
        {
            clay.Part().Ball(Gold, middle + new Vector3(0, 0.07f, 0), 0.024f);
        }
    }

    protected override void ShapeWallFace(Clay clay)
    {
        clay.Box(Face, new Vector3(0, 0.3f, -0.12f), new Vector3(0.9f, 0.5f, 0.08f), 0.01f);
        // Each pillar has its middle on the cell's edge, so two fronts side by side make one whole
        // pillar. Both are needed, or the seam would show half of one.
        foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0.5f])
        {
            clay.Part().Box(Rim, new Vector3(x, 0.3f, -0.03f), new Vector3(0.06f, 0.5f, 0.05f), 0.02f);
        }
    }

    /// <summary>
    /// TileSet adds this after the face, and only to ordinary walls with floor to the south; fronts
    /// with a lamp or ornament do not get it.
    /// </summary>
    protected override void ShapeHanging(Clay clay)
    {
        // The outline is given in x and y, with its tip at 0.08. It goes up to 0.7, but the
        // picture of a front ends at 0.6, so the cloth has no visible upper edge. The gold rod
        // further down crosses it at 0.575 and is wider than the cloth.
        clay.Part().Plate(Carpet, Matrix4x4.CreateTranslation(0, 0, -0.01f), [new(-0.19f, 0.7f), new(-0.19f, 0.2f), new(0, 0.08f), new(0.19f, 0.2f), new(0.19f, 0.7f)], 0.02f, 0.005f);
        clay.Part().Crystal(Gold, new Vector3(0, 0.34f, 0.02f), 0.07f, 0.1f, 4, 0.1f);
        clay.Part().Box(Gold, new Vector3(0, 0.575f, 0.01f), new Vector3(0.22f, 0.018f, 0.03f), 0.008f);
    }
}
