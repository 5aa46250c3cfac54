/*
 * Supplies the shapes, colours and loose things of tile set 6, from which TileSet paints the
 * tiles. Stones lie on or before a darker backing that shows in the joints. The kind changes only
 * the tops of walls, since the floor ignores it and nothing extra is painted on. Ivy belongs to
 * the wall face itself, so it also grows on fronts with a lamp or ornament.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Streets of an old city under open sky, its stones sinking into the sand.</summary>
internal sealed class SunkenCity() : TileSet(6)
{
    private static readonly Material Joint = new(Palette.Parse("#866C62")) { Gloss = 0 };
    private static readonly Material Paving = new(Palette.Parse("#CDB590")) { Gloss = 0, Shade = Palette.Parse("#977C7E") };
    private static readonly Material Worn = new(Palette.Parse("#D3BC94")) { Gloss = 0, Shade = Palette.Parse("#9C8280") };
    private static readonly Material Stone = new(Palette.Parse("#6E6478")) { Gloss = 0.03f };
    private static readonly Material Gap = new(Palette.Parse("#4A4258")) { Gloss = 0 };
    private static readonly Material Rim = new(Palette.Parse("#EADBB8")) { Gloss = 0.05f, Shade = Palette.Parse("#A88E90") };
    private static readonly Material Block = new(Palette.Parse("#B79C7E")) { Gloss = 0.03f, Shade = Palette.Parse("#7C6274") };
    private static readonly Material Ivy = new(Palette.Parse("#6FA86A")) { Gloss = 0 };

    protected override WaterColors Water { get; } = new("#9A8470", "#6AD0C0", "#3596A6", "#F4FFEC");

    protected override Func<Random, Picture>[] Scatter { get; } =
        [Stains.Patch("#B49E80", "#C4AE8A"), Stains.Crack("#9A8272"), Litter.Weeds("#94A468", 0.18f), Litter.Pebbles("#DCCAA8"), Stains.Patch("#A8B07E", "#BCC08C")];

    protected override Func<Random, Picture>[] Heaps { get; } =
        [Litter.FallenPillar("#E6D6B4"), Litter.Drift("#E8D2A2", "#B89C84"), Litter.Rubble("#CDB694"), Litter.Weeds("#7CA468", 0.36f)];

    /// <summary>
    /// Each outer stone is 0.66 by 0.34, so a long and a short side fill one edge of the cell. The
    /// middle keeps 1 - 2 * 0.34 = 0.32 for the fifth. Pave alternates the two materials, so the
    /// fifth stone shares its colour with the first and third.
    /// </summary>
    protected override void ShapeFloor(Clay clay, int kind)
    {
        clay.Box(Joint, new Vector3(0, -0.1f, 0), new Vector3(0.8f, 0.08f, 0.8f), 0.01f);
        // This floor has one tile only: four stones that turn around a fifth.
        Pave(clay, [Paving, Worn], [(-0.5f, -0.5f, 0.66f, 0.34f), (0.16f, -0.5f, 0.34f, 0.66f), (-0.16f, 0.16f, 0.66f, 0.34f), (-0.5f, -0.16f, 0.34f, 0.66f), (-0.16f, -0.16f, 0.32f, 0.32f)]);
    }

    protected override void ShapeWallTop(Clay clay, int kind)
    {
        clay.Box(Gap, new Vector3(0, -0.1f, 0), new Vector3(0.8f, 0.08f, 0.8f), 0.01f);
        // Kind 0 has its own split, and all other kinds share the second.
        var split = kind == 0 ? 0.1f : -0.14f;
        // The values are the middle x, the middle z and half the width, despite the last one's
        // name. With a split of 0.1 the first block has its middle at -0.2 and a half width of
        // 0.3, so it spans -0.5 to 0.1. The south row splits at -0.1.
        foreach (var (x, z, width) in (ReadOnlySpan<(float, float, float)>)[((split - 0.5f) / 2, -0.25f, (split + 0.5f) / 2), ((split + 0.5f) / 2, -0.25f, (0.5f - split) / 2), ((-split - 0.5f) / 2, 0.25f, (0.5f - split) / 2), ((0.5f - split) / 2, 0.25f, (0.5f + split) / 2)])
        {
            // Taking 0.011 from each side leaves equal gaps within the cell and across its edges.
            clay.Part().Box(Stone, new Vector3(x, -0.04f, z), new Vector3(width - 0.011f, 0.04f, 0.239f), 0.045f);
        }
    }

    protected override void ShapeWallEdge(Clay clay, Vector2 from, Vector2 to)
    {
        foreach (var (number, middle, half) in Stones(from, to, 0.25f))
        {
            // The rim looks uneven without any randomness: stones 0 to 3 are raised by 0, 0.018,
            // 0.012 and 0.006, and neighbours turn 1.5 in opposite directions. The same strip
            // therefore looks the same on each tile.
            clay.Part().Box(Rim, middle + new Vector3(0, 0.01f + number * 3 % 4 * 0.006f, 0), half + new Vector3(-0.006f, 0.06f, -0.006f), 0.035f, turn: new Vector3(0, number % 2 * 3 - 1.5f, 0));
        }
    }

    protected override void ShapeWallFace(Clay clay)
    {
        clay.Box(Gap, new Vector3(0, 0.3f, -0.14f), new Vector3(0.9f, 0.5f, 0.08f), 0.01f);
        // Three rows of 0.2 fill the face height of 0.6. These numbers are written out, so they
        // must be adapted if FaceHeight changes.
        for (var row = 0; row < 3; row++)
        {
            // Four blocks per row cover the cell even when the middle row is shifted by half a
            // block. What is cut at one edge comes back in at the other.
            for (var i = -1; i < 3; i++)
            {
                clay.Part().Box(Block, new Vector3(-0.5f + (i + 0.5f + row % 2 * 0.5f) * 0.5f, (row + 0.5f) * 0.2f, -0.04f), new Vector3(0.24f, 0.091f, 0.05f), 0.03f);
            }
        }

        // The stem starts at 0.62, just above the face, so that it seems to hang over the brink.
        // It lies at z = 0.03 to 0.04, in front of the blocks, which end at 0.01.
        clay.Part().Chain(Ivy, [(new Vector3(0.22f, 0.62f, 0.03f), 0.03f), (new Vector3(0.26f, 0.42f, 0.04f), 0.035f), (new Vector3(0.2f, 0.26f, 0.04f), 0.025f)], 0.01f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0.3f, 0.5f), (0.19f, 0.4f), (0.27f, 0.3f), (0.16f, 0.55f)])
        {
            // The leaves are flattened balls, a little further forward than the stem.
            clay.Part().Ball(Ivy, new Vector3(x, y, 0.05f), new Vector3(0.045f, 0.035f, 0.02f));
        }
    }
}
