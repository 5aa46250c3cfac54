/*
 * Shapes and colours the tiles of an ice cave for TileSet. Floors and wall tops are a wide slab
 * with lower-lying colour under raised pieces, while wall faces are a sheet of ice with columns
 * and icicles in front. Nothing here is random: kind picks between fixed layouts, and whatever
 * touches a cell's side must match what the next cell draws there.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Packed snow under walls of blue ice.</summary>
internal sealed class FrostCavern() : TileSet(1)
{
    private static readonly Material Snow = new(Palette.Parse("#C4D8EE")) { Gloss = 0, Shade = Palette.Parse("#8FA6D4") };
    private static readonly Material Glaze = new(Palette.Parse("#BCD4EE")) { Gloss = 0, Shade = Palette.Parse("#86A2D4") };
    private static readonly Material Joint = new(Palette.Parse("#9CB6DE")) { Gloss = 0 };
    private static readonly Material Deep = new(Palette.Parse("#2C4374")) { Gloss = 0.15f };
    private static readonly Material Deeper = new(Palette.Parse("#263A68")) { Gloss = 0.15f };
    private static readonly Material Rim = new(Palette.Parse("#EEF7FF")) { Gloss = 0.1f, Shade = Palette.Parse("#9FBCE6") };
    private static readonly Material Ice = new(Palette.Parse("#6FA8E4")) { Gloss = 0.6f, Shade = Palette.Parse("#3C62AC") };
    private static readonly Material Gleam = new(Palette.Parse("#B4E2FF")) { Gloss = 0.8f, Glow = 0.15f };

    protected override WaterColors Water { get; } = new("#7FA4D0", "#6FD0E8", "#3E9CCC", "#F2FDFF");

    protected override Func<Random, Picture>[] Scatter { get; } =
        [Stains.Patch("#A4C6EC", "#E4F4FF"), Stains.Crack("#8FAAD8"), Litter.Pebbles("#8C9CC0"), Litter.Weeds("#9AA4BE", 0.17f), Stains.Scratches("#EAF5FF")];

    /// <summary>
    /// Spikes are listed twice, in two blues, as separate entries.
    /// </summary>
    protected override Func<Random, Picture>[] Heaps { get; } =
        [Litter.Spikes("#A6D2F6"), Litter.Drift("#F2F8FF", "#A9C0E8"), Litter.Rubble("#8FA2CC"), Litter.Spikes("#C4E4FC")];

    protected override void ShapeFloor(Clay clay, int kind)
    {
        clay.Box(Joint, new Vector3(0, -0.1f, 0), new Vector3(0.9f, 0.08f, 0.9f), 0.01f);
        // The single area starts at the corner (-0.5, -0.5) and measures 1 by 1, so one sheet of
        // snow covers the whole cell. Kind 0 gets Snow, any other kind Glaze.
        Pave(clay, [kind == 0 ? Snow : Glaze], [(-0.5f, -0.5f, 1, 1)]);
    }

    protected override void PaintFloor(Sketch sketch, int kind) => Stains.PaintGrain(sketch, kind, 12);

    protected override void ShapeWallTop(Clay clay, int kind)
    {
        clay.Box(Deeper, new Vector3(0, -0.1f, 0), new Vector3(0.9f, 0.08f, 0.9f), 0.01f);
        // Kind 0 has four lumps of nearly equal size. Other kinds have two large ones on a
        // diagonal, which overlap in the middle (-0.2 + 0.28 = 0.08 against 0.2 - 0.27 = -0.07),
        // and two small ones in the remaining corners.
        ReadOnlySpan<(float X, float Z, float Size)> lumps = kind == 0
            ? [(-0.25f, -0.25f, 0.24f), (0.25f, -0.22f, 0.23f), (-0.22f, 0.25f, 0.23f), (0.25f, 0.25f, 0.24f)]
            : [(-0.2f, -0.2f, 0.28f), (0.27f, -0.27f, 0.2f), (-0.28f, 0.28f, 0.2f), (0.2f, 0.2f, 0.27f)];
        foreach (var (x, z, size) in lumps)
        {
            // The turn follows from X, so lumps on the left and right turn opposite ways: -0.25
            // gives -7.5 degrees, 0.25 gives 7.5.
            clay.Part().Box(Deep, new Vector3(x, -0.06f, z), new Vector3(size, 0.05f, size), 0.05f, turn: new Vector3(0, x * 30, 0));
        }
    }

    protected override void ShapeWallEdge(Clay clay, Vector2 from, Vector2 to)
    {
        // The part is opened once, before the loop, so that the lumps belong together and blend
        // into one ridge of snow.
        clay.Part();
        foreach (var (_, middle, half) in Stones(from, to, 0.25f))
        {
            // Growing each lump by a fifth makes it reach into its neighbours, which the blend of
            // 0.05 then smooths over.
            clay.Ball(Rim, middle, half * 1.2f + new Vector3(0, 0.07f, 0), 0.05f);
        }
    }

    protected override void ShapeWallFace(Clay clay)
    {
        clay.Box(Ice, new Vector3(0, 0.3f, -0.12f), new Vector3(0.9f, 0.5f, 0.08f), 0.01f);
        // X runs from -0.75 to 0.5 in steps of 0.25. The materials alternate, and as -1 % 2 is -1
        // in C#, the first column is Gleam. The columns at -0.5 and 0.5 are both Ice, so the
        // shared one has the same look in either cell.
        for (var i = -1; i < 5; i++)
        {
            // Columns of ice; the one on the cell's edge is shared with the next cell.
            var x = -0.5f + i * 0.25f;
            clay.Part().Limb(i % 2 == 0 ? Ice : Gleam, new Vector3(x, -0.1f, -0.06f), new Vector3(x, 0.7f, -0.06f), 0.115f, 0.14f);
        }
        // Icicles taper from 0.05 to a point and end at 0.6 - length: 0.24 hangs down to 0.36,
        // 0.13 only to 0.47.
        foreach (var (x, length) in (ReadOnlySpan<(float, float)>)[(-0.37f, 0.2f), (-0.12f, 0.13f), (0.14f, 0.24f), (0.38f, 0.15f)])
        {
            clay.Part().Limb(Rim, new Vector3(x, 0.62f, 0.05f), new Vector3(x, 0.6f - length, 0.05f), 0.05f, 0.006f);
        }
    }
}
