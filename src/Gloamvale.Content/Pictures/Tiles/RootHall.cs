/*
 * Shapes and colours the tiles of an overgrown forest hall for TileSet. Leaves, trunks and grass
 * are built from many rounded solids over a dark or furrowed slab that shows between them. The
 * irregular look comes from index arithmetic and sines instead of a Random, so a kind has the same
 * shape every time. On wall faces the positions repeat across the cell's width, which lets
 * neighbouring cells join without a seam.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>A forest that grew over what stood here: grass between hedges and roots.</summary>
internal sealed class RootHall() : TileSet(4)
{
    private static readonly Material Grass = new(Palette.Parse("#8DBB62")) { Gloss = 0, Shade = Palette.Parse("#5D8F58") };
    private static readonly Material Furrow = new(Palette.Parse("#74A458")) { Gloss = 0 };
    private static readonly Material Tuft = new(Palette.Parse("#9AC669")) { Gloss = 0, Shade = Palette.Parse("#6A9C58") };
    private static readonly Material Worn = new(Palette.Parse("#9DB766")) { Gloss = 0, Shade = Palette.Parse("#6C8E58") };
    private static readonly Material Leaves = new(Palette.Parse("#2F5B4A")) { Gloss = 0, Shade = Palette.Parse("#1F3D42") };
    private static readonly Material Shadow = new(Palette.Parse("#1E3A3C")) { Gloss = 0 };
    private static readonly Material Bright = new(Palette.Parse("#7CC05A")) { Gloss = 0.05f, Shade = Palette.Parse("#3F7F4C") };
    private static readonly Material Bark = new(Palette.Parse("#8A6244")) { Gloss = 0.05f, Shade = Palette.Parse("#553C48") };
    private static readonly Material Petal = new(Palette.Parse("#FFF2F8")) { Gloss = 0 };

    protected override WaterColors Water { get; } = new("#8A7A58", "#5CC4B4", "#2F8F9C", "#E4FFF2");

    protected override Func<Random, Picture>[] Scatter { get; } =
        [Stains.Leaves("#C4A850", "#B88C4C", "#6FA052"), Litter.Weeds("#6FA650", 0.2f), Litter.Pebbles("#A8B0A0"), Stains.Patch("#A4A468", "#8C9458")];

    protected override Func<Random, Picture>[] Heaps { get; } =
        [Litter.Stump("#8A6A4A", "#C8AC78"), Litter.Mushrooms("#C89468"), Litter.Weeds("#4F9450", 0.4f), Litter.Rubble("#9CAA98")];

    protected override void ShapeFloor(Clay clay, int kind)
    {
        clay.Box(Furrow, new Vector3(0, -0.1f, 0), new Vector3(0.9f, 0.08f, 0.9f), 0.01f);
        // The top lies at -0.008, just above the furrow at -0.02, and 0.016 stays free on each
        // side, so thin furrows mark the cells.
        clay.Part().Box(Grass, new Vector3(0, -0.03f, 0), new Vector3(0.484f, 0.022f, 0.484f), 0.02f);
        if (kind == 1)
        {
            // Two flattened shapes overlap to one uneven patch of worn grass. As paint they change
            // the colour and add no height.
            clay.Paint(() =>
            {
                clay.Ball(Worn, new Vector3(-0.06f, 0, 0.02f), new Vector3(0.28f, 0.08f, 0.2f), turn: new Vector3(0, 20, 0));
                clay.Ball(Worn, new Vector3(0.16f, 0, 0.13f), new Vector3(0.17f, 0.08f, 0.14f));
            });
        }

        // Kind 2 and anything above it share the last layout.
        ReadOnlySpan<(float X, float Z)> tufts = kind switch
        {
            0 => [(-0.28f, -0.2f), (0.2f, 0.24f)],
            1 => [(0.36f, -0.24f), (-0.3f, 0.36f)],
            _ => [(-0.26f, 0.2f), (0.3f, 0.3f)],
        };
        foreach (var (x, z) in tufts)
        {
            clay.Part();
            for (var blade = -1; blade <= 1; blade++)
            {
                // Blades fan out from 0.03 apart at the foot to 0.06 at the tip. They rise just
                // 0.03 and reach 0.08 to the north in the middle, 0.06 at the sides, because a
                // floor is seen mostly from above.
                clay.Limb(Tuft, new Vector3(x + blade * 0.03f, -0.01f, z), new Vector3(x + blade * 0.06f, 0.02f, z - 0.08f + MathF.Abs(blade) * 0.02f), 0.022f, 0.006f);
            }
        }
        // Only kind 2 has flowers; the rest of the method belongs to them.
        if (kind != 2)
        {
            return;
        }

        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(0.12f, -0.2f, 0.042f), (-0.16f, -0.08f, 0.036f), (0.3f, 0.02f, 0.034f)])
        {
            clay.Part();
            for (var i = 0; i < 5; i++)
            {
                // Petals are 72 degrees apart, so their middles are 1.18 * size from each other.
                // Each is 1.2 * size wide and just touches the next.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
                clay.Ball(Petal, new Vector3(x + sin * size, 0.005f, z + cos * size), new Vector3(size * 0.6f, 0.02f, size * 0.6f));
            }
            clay.Part().Ball(new Material(Palette.Parse("#FFC84A")) { Gloss = 0 }, new Vector3(x, 0.025f, z), size * 0.5f);
        }
    }

    protected override void ShapeWallTop(Clay clay, int kind)
    {
        clay.Box(Shadow, new Vector3(0, -0.1f, 0), new Vector3(0.9f, 0.08f, 0.9f), 0.01f);
        for (var i = 0; i < 9; i++)
        {
            // Column and row come from the index: 0 is (-0.32, -0.32), 4 is the middle, 8 is
            // (0.32, 0.32).
            var (x, z) = ((i % 3 - 1) * 0.32f, (i / 3 - 1) * 0.32f);
            // The sines shift each clump by up to 0.04, differently for each kind, so the grid of
            // three by three doesn't show.
            clay.Part().Ball(Leaves, new Vector3(x + MathF.Sin(i * 3 + kind) * 0.04f, -0.06f, z + MathF.Cos(i * 5 + kind) * 0.04f), new Vector3(0.15f, 0.07f, 0.14f));
        }
    }

    protected override void ShapeWallEdge(Clay clay, Vector2 from, Vector2 to)
    {
        foreach (var (number, middle, _) in Stones(from, to, 0.17f))
        {
            // Every second clump is 0.015 higher, and the size is fixed instead of following the
            // stone's own.
            clay.Part().Ball(Bright, middle + new Vector3(0, 0.01f + number % 2 * 0.015f, 0), new Vector3(0.1f, 0.06f, 0.09f));
        }
    }

    protected override void ShapeWallFace(Clay clay)
    {
        clay.Box(Shadow, new Vector3(0, 0.3f, -0.14f), new Vector3(0.9f, 0.5f, 0.08f), 0.01f);
        // Trunks stand at -0.75 to 0.5 in steps of 0.25. Those with an even index bend right, the
        // others left, also -1, whose remainder is -1. The ones at -0.5 and 0.5 both bend right,
        // so a trunk on the side continues in the next cell.
        for (var i = -1; i < 5; i++)
        {
            var x = -0.5f + i * 0.25f;
            clay.Part().Chain(Bark, [(new Vector3(x, 0.65f, -0.08f), 0.08f), (new Vector3(x + (i % 2 == 0 ? 0.04f : -0.04f), 0.3f, -0.05f), 0.07f), (new Vector3(x, -0.05f, -0.04f), 0.11f)], 0.03f);
        }
        for (var i = 0; i < 6; i++)
        {
            // Six clumps divide the width evenly, from -0.417 to 0.417, which leaves half a step
            // at either side. High and low alternate, and after the low last one the next cell
            // starts high again.
            var x = -0.5f + (i + 0.5f) / 6;
            clay.Part().Ball(Bright, new Vector3(x, 0.56f - i % 2 * 0.04f, 0.04f), new Vector3(0.1f, 0.075f, 0.06f));
        }
        // A single thin vine hangs in front of the trunks from 0.55 down to 0.2.
        clay.Part().Chain(Bright, [(new Vector3(-0.24f, 0.55f, 0.05f), 0.022f), (new Vector3(-0.2f, 0.34f, 0.06f), 0.02f), (new Vector3(-0.25f, 0.2f, 0.06f), 0.03f)], 0.01f);
    }
}
