/*
 * Supplies the shapes, colours and loose things of tile set 0, which TileSet turns into pictures.
 * Each surface starts with a backing plate that shows through the joints, and the stones follow as
 * parts of their own. A cell reaches from -0.5 to 0.5, and plates run beyond it so that no edge
 * shows. TileSet draws tiles in parallel, so these methods may run on several threads at once and
 * must only read the shared materials.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>The first dungeon: worn flagstones between walls of old brick, in the light of dusk.</summary>
internal sealed class StoneVault() : TileSet(0)
{
    private static readonly Material Mortar = new(Palette.Parse("#5F5A7C")) { Gloss = 0 };
    private static readonly Material[] Slabs = Materials("#9892B2", "#9F99B8", "#918BAC");
    /// <summary>
    /// Blocks, Rim and Bricks are indexed with a remainder of 3 and need three colours each; Slabs
    /// may have any number, as Pave uses its length.
    /// </summary>
    private static readonly Material[] Blocks = Materials("#35344F", "#393855", "#313049");
    private static readonly Material[] Rim = Materials("#B8B0CE", "#ADA5C4", "#C1B9D5");
    private static readonly Material[] Bricks = Materials("#67608A", "#5F5882", "#6E6792");

    protected override WaterColors Water { get; } = new("#6E688C", "#4FA6D8", "#3579BE", "#C6F1FF");

    protected override Func<Random, Picture>[] Scatter { get; } =
        [Stains.Patch("#779484", "#90AE92"), Litter.Pebbles("#ADA6C4"), Stains.Crack("#5F5A7C"), Litter.Bones("#CDC6D2", hasSkull: false), Litter.Weeds("#7FA682", 0.16f)];

    protected override Func<Random, Picture>[] Heaps { get; } =
        [Litter.Rubble("#A59EBE"), Litter.Bones("#D2CBD4", hasSkull: true), Litter.Mushrooms("#A8869E"), Litter.Weeds("#74A07E", 0.34f)];

    protected override void ShapeFloor(Clay clay, int kind)
    {
        // The mortar's top lies at -0.02 and that of the slabs at 0, so the joints are slightly
        // sunken.
        clay.Box(Mortar, new Vector3(0, -0.1f, 0), new Vector3(0.8f, 0.08f, 0.8f), 0.01f);
        // Kind 0 is a single slab. The others share one layout of four, with the joint at x = 0.1
        // in the north row and -0.1 in the south, and differ only in their grain.
        Pave(clay, Slabs, kind == 0 ? [(-0.5f, -0.5f, 1, 1)] : [(-0.5f, -0.5f, 0.6f, 0.5f), (0.1f, -0.5f, 0.4f, 0.5f), (-0.5f, 0, 0.4f, 0.5f), (-0.1f, 0, 0.6f, 0.5f)]);
    }

    protected override void PaintFloor(Sketch sketch, int kind) => Stains.PaintGrain(sketch, kind, 14);

    protected override void ShapeWallTop(Clay clay, int kind)
    {
        clay.Box(new Material(Palette.Parse("#242338")) { Gloss = 0 }, new Vector3(0, -0.1f, 0), new Vector3(0.8f, 0.08f, 0.8f), 0.01f);
        // The north row is split here and the south row at the negative, so the joints do not line
        // up. For 0.2 the north blocks are 0.7 and 0.3 wide, the south ones 0.3 and 0.7.
        var split = kind switch { 0 => 0.08f, 1 => -0.12f, _ => 0.2f };
        ReadOnlySpan<(float X, float Z, float Width, float Depth)> blocks =
            [(-0.5f, -0.5f, 0.5f + split, 0.5f), (split, -0.5f, 0.5f - split, 0.5f), (-0.5f, 0, 0.5f - split, 0.5f), (-split, 0, 0.5f + split, 0.5f)];
        for (var i = 0; i < blocks.Length; i++)
        {
            var (x, z, width, depth) = blocks[i];
            clay.Part().Box(Blocks[(i + kind) % 3], new Vector3(x + width / 2, -0.04f, z + depth / 2), new Vector3(width / 2 - 0.01f, 0.04f, depth / 2 - 0.01f), 0.03f);
        }
    }

    protected override void ShapeWallEdge(Clay clay, Vector2 from, Vector2 to)
    {
        // A full side of length 1 gives three stones; a corner piece of 0.13 still gives one.
        foreach (var (number, middle, half) in Stones(from, to, 0.34f))
        {
            // Stones returns a half height of zero, so the height comes from the 0.06 added here.
            clay.Part().Box(Rim[number % 3], middle + new Vector3(0, 0.02f, 0), half + new Vector3(-0.007f, 0.06f, -0.007f), 0.028f);
        }
    }

    protected override void ShapeWallFace(Clay clay)
    {
        clay.Box(new Material(Palette.Parse("#39345A")) { Gloss = 0 }, new Vector3(0, 0.3f, -0.1f), new Vector3(0.8f, 0.5f, 0.08f), 0.01f);
        const int Rows = 4;
        for (var row = 0; row < Rows; row++)
        {
            // Bricks that are cut by the cell's edge go on in the next cell.
            for (var i = -1; i < 3; i++)
            {
                // Even rows have their middles at -0.75, -0.25, 0.25 and 0.75, odd rows at -0.5,
                // 0, 0.5 and 1.
                var x = -0.5f + (i + 0.5f + row % 2 * 0.5f) * 0.5f;
                // The colour depends on whether i is odd, so the bricks at -0.5 and 0.5 in odd
                // rows match and read as one brick across two cells. Adding 2 keeps the remainder
                // from going negative at i = -1.
                clay.Part().Box(Bricks[(row * 2 + (i + 2) % 2) % 3], new Vector3(x, (row + 0.5f) * FaceHeight / Rows, -0.02f), new Vector3(0.242f, FaceHeight / Rows / 2 - 0.008f, 0.035f), 0.02f);
            }
        }
    }

    private static Material[] Materials(params ReadOnlySpan<string> colors)
    {
        var materials = new Material[colors.Length];
        for (var i = 0; i < colors.Length; i++)
        {
            materials[i] = new Material(Palette.Parse(colors[i])) { Gloss = 0 };
        }

        return materials;
    }
}
