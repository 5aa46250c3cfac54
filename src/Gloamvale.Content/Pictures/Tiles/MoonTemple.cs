/*
 * Shapes and colours the tiles of a marble temple for TileSet. Patterns are centred on the corners
 * and sides of a cell, so a diamond or pillar is complete only when the neighbouring cells draw
 * their share of it. Raised pieces leave a darker slab visible as the joint. Later parts stand
 * slightly in front of earlier ones, and those small differences in height or depth are what make
 * borders and inlays visible.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Polished tiles and pillars for a moon that is no longer worshipped.</summary>
internal sealed class MoonTemple() : TileSet(2)
{
    private static readonly Material Marble = new(Palette.Parse("#D3C9BE")) { Gloss = 0.08f, Shade = Palette.Parse("#9A8BA4") };
    /// <summary>
    /// A copy of Marble with another colour. Static fields are set from top to bottom, so this has
    /// to stay below Marble.
    /// </summary>
    private static readonly Material WornMarble = Marble with { Color = Palette.Parse("#CEC3B9") };
    private static readonly Material Sand = new(Palette.Parse("#C6B8AA")) { Gloss = 0.08f, Shade = Palette.Parse("#8F7F9A") };
    private static readonly Material Inlay = new(Palette.Parse("#D9A94E")) { Gloss = 0.4f };
    private static readonly Material Joint = new(Palette.Parse("#8A7B90")) { Gloss = 0 };
    private static readonly Material Night = new(Palette.Parse("#3A2F58")) { Gloss = 0.05f };
    private static readonly Material Deep = new(Palette.Parse("#2E2549")) { Gloss = 0 };
    private static readonly Material Rim = new(Palette.Parse("#F2E6D2")) { Gloss = 0.1f, Shade = Palette.Parse("#B49AA8") };
    private static readonly Material Wall = new(Palette.Parse("#8F7FA6")) { Gloss = 0.08f };
    private static readonly Material Moon = new(Palette.Parse("#A8E8FF")) { Glow = 0.9f };

    protected override WaterColors Water { get; } = new("#7A6C94", "#6CCFD6", "#3A94B4", "#F0FFFA");

    protected override Func<Random, Picture>[] Scatter { get; } =
        [Stains.Crack("#9A8C9C"), Stains.Leaves("#A99CCB", "#BFB0D6"), Litter.Pebbles("#DDD2C4"), Stains.Patch("#BDB0A6", "#CCC0B4"), Stains.Crescent("#BFB0A2")];

    protected override Func<Random, Picture>[] Heaps { get; } =
        [Litter.FallenPillar("#E8DCCA"), Litter.Candles("#F0E4CC"), Litter.Rubble("#D6CABE"), Litter.Weeds("#8FB0A8", 0.32f)];

    protected override void ShapeFloor(Clay clay, int kind)
    {
        clay.Box(Joint, new Vector3(0, -0.1f, 0), new Vector3(0.8f, 0.08f, 0.8f), 0.01f);
        // The half size of 0.489 leaves 0.011 free on each side, so a joint of 0.022 runs between
        // two tiles.
        clay.Part().Box(kind == 0 ? Marble : WornMarble, new Vector3(0, -0.04f, 0), new Vector3(0.489f, 0.04f, 0.489f), 0.016f);
        clay.Paint(() =>
        {
            // A square turned by 45 degrees on each corner leaves a quarter of a diamond in this
            // cell. Its box reaches above and below height 0, so it colours the surface of the
            // tile.
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.5f, -0.5f), (0.5f, -0.5f), (-0.5f, 0.5f), (0.5f, 0.5f)])
            {
                clay.Box(Sand, new Vector3(x, 0, z), new Vector3(0.17f, 0.1f, 0.17f), 0, turn: new Vector3(0, 45, 0));
            }
        });
    }

    protected override void PaintFloor(Sketch sketch, int kind) => Stains.PaintGrain(sketch, kind, 7);

    protected override void ShapeWallTop(Clay clay, int kind)
    {
        clay.Box(Deep, new Vector3(0, -0.1f, 0), new Vector3(0.8f, 0.08f, 0.8f), 0.01f);
        clay.Part().Box(Night, new Vector3(0, -0.04f, 0), new Vector3(0.486f, 0.04f, 0.486f), 0.03f);
        if (kind == 1)
        {
            // The diamond rises 0.012 above the top of the tile, which lies at -0.04 + 0.04 = 0.
            clay.Part().Box(Deep, new Vector3(0, 0.0f, 0), new Vector3(0.2f, 0.012f, 0.2f), 0.01f, turn: new Vector3(0, 45, 0));
        }
    }

    protected override void ShapeWallEdge(Clay clay, Vector2 from, Vector2 to)
    {
        var middle = (from + to) / 2;
        // Half sizes must not be negative, so from has to be the corner with the smaller
        // coordinates. The Y of these vectors is Z in the clay.
        var half = (to - from) / 2;
        clay.Part().Box(Rim, new Vector3(middle.X, 0.01f, middle.Y), new Vector3(half.X, 0.06f, half.Y), 0.02f);
        // The gold strip follows the longer side of the edge. It reaches 0.074 while the rim ends
        // at 0.07, so just a sliver stands out.
        clay.Part().Box(Inlay, new Vector3(middle.X, 0.06f, middle.Y), half.X > half.Y ? new Vector3(half.X, 0.014f, 0.014f) : new Vector3(0.014f, 0.014f, half.Y), 0);
    }

    protected override void ShapeWallFace(Clay clay)
    {
        clay.Box(Wall, new Vector3(0, 0.3f, -0.12f), new Vector3(0.9f, 0.5f, 0.08f), 0.01f);
        // The pillars stand on the cell's sides, so each cell shows one half and its neighbour the
        // other. Both must stay alike.
        foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0.5f])
        {
            clay.Part().Limb(Rim, new Vector3(x, 0.06f, -0.03f), new Vector3(x, 0.52f, -0.03f), 0.085f, 0.08f);
            foreach (var y in (ReadOnlySpan<float>)[0.03f, 0.56f])
            {
                clay.Part().Box(Rim, new Vector3(x, y, 0), new Vector3(0.13f, 0.04f, 0.1f), 0.015f);
            }
        }
        // The frame's front lies at -0.02 and that of the panel on it at -0.005. The panel is 0.04
        // smaller on each side, and that border is the visible frame.
        clay.Part().Box(Sand, new Vector3(0, 0.3f, -0.05f), new Vector3(0.27f, 0.17f, 0.03f), 0.02f);
        clay.Part().Box(Wall, new Vector3(0, 0.3f, -0.035f), new Vector3(0.23f, 0.13f, 0.03f), 0.015f);
    }

    protected override void ShapeOrnament(Clay clay)
    {
        // The turn of 90 degrees makes the flat side of the disc face the viewer. The new part
        // keeps the carving that follows to the moon, away from the wall behind.
        clay.Part().Disc(Moon, new Vector3(0, 0.31f, 0.02f), 0.12f, 0.02f, 0.01f, turn: new Vector3(90, 0, 0));
        // The cutter is smaller and sits up and to the right. It reaches about 0.158 from the
        // moon's middle, past its radius of 0.12, so the ring opens and a crescent remains,
        // thickest at the lower left.
        clay.Carve(() => clay.Disc(Moon, new Vector3(0.055f, 0.34f, 0.03f), 0.095f, 0.2f, 0, turn: new Vector3(90, 0, 0)));
    }
}
