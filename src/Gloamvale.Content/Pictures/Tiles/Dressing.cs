/*
 * Draws clear overlay tiles: soft shadows computed pixel by pixel, and litter or heaps moved off
 * the middle. The tile number picks the thing and seeds its generator, so a tile comes out the
 * same each time. Both kinds of litter end in Put, which counts from the cell's centre.
 */
using Gloamvale.Content.Pictures.Rendering;
using InGame;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>The clear tiles that lie over the floor. Litter keeps away from the middle of its cell, where items and traps are.</summary>
internal static class Dressing
{
    private const int Half = TileSet.Pixels / 2;
    private const int Edge = Half - 4;

    // The light comes from the north-west.
    private const float NorthReach = 46;
    private const float WestReach = 32;
    private const float EastReach = 15;

    public static Picture DrawShadow(int tile) => Sketch.Full(TileSet.Pixels, TileSet.Pixels, sketch => sketch.Pixels(TileSet.Pixels, TileSet.Pixels, (x, y) =>
    {
        var (north, west, east) = ((y + Half) / NorthReach, (x + Half) / WestReach, (Half - x) / EastReach);
        // Distance 0 is darkest and 1 is clear. The east side starts at 0.35, so it is fainter
        // even at its edge.
        var distance = tile switch
        {
            MapChipNo.NorthShadow => north,
            MapChipNo.WestShadow => west,
            MapChipNo.EastShadow => 0.35f + east * 0.65f,
            _ => MathF.Sqrt(north * north + west * west),
        };
        var share = Math.Clamp(1 - distance, 0, 1);
        // The last factor fades the final quarter: a share of 0.1 gives 0.54 * 0.19 * 0.4 ≈ 0.04.
        return new(0.09f, 0.05f, 0.2f, 0.54f * share * (2 - share) * MathF.Min(1, share * 4));
    }));

    public static Picture DrawScatter(int tile, Func<Random, Picture>[] things)
    {
        var number = tile - MapChipNo.Scatter;
        var (sin, cos) = MathF.SinCos(0.7f + number * 2.4f);
        return Put(things[number % things.Length](new Random(tile)), sin, cos);
    }

    public static Picture DrawHeap(int tile, Func<Random, Picture>[] things)
    {
        var random = new Random(tile);
        var thing = things[(tile - MapChipNo.NorthHeap) % things.Length](random);
        var along = random.Between(-0.9f, 0.9f);
        // Tested from the highest number down, so this relies on north, west and east heaps being
        // numbered in that order.
        return tile switch
        {
            >= MapChipNo.EastHeap => Put(thing, 1, along),
            >= MapChipNo.WestHeap => Put(thing, -1, along),
            _ => Put(thing, along, -1),
        };
    }

    /// <summary>Puts a thing as far to a side as it fits: -1 and 1 touch the edges.</summary>
    private static Picture Put(Picture thing, float across, float down) => Sketch.Full(TileSet.Pixels, TileSet.Pixels, sketch => sketch.Draw(
        thing,
        MathF.Round(across * (Edge - thing.Width / 2f) - thing.Width / 2f) - thing.Left,
        MathF.Round(down * (Edge - thing.Height / 2f) - thing.Height / 2f) - thing.Top));
}
