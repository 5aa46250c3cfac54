using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Tiles;

namespace Gloamvale.Content.Tests.Pictures;

public sealed class PoolTests
{
    private static readonly WaterColors Colors = new("#404040", "#4080FF", "#2040FF", "#FFFFFF");

    /// <summary>Two cells of water side by side, in all surroundings: their pictures must meet at the common edge.</summary>
    [Fact]
    public void WaterTilesJoinWithoutSeams()
    {
        var floor = Sketch.Full(TileSet.Pixels, TileSet.Pixels, sketch => sketch.Skia.Clear(new SkiaSharp.SKColor(0x90, 0x90, 0x90)));
        var tiles = new Dictionary<Neighbors, byte[]>();
        var seams = new List<string>();
        for (var around = 0; around < 1 << 10; around++)
        {
            bool Wet(int row, int column) => (row == 1 && column is 1 or 2) || (around >> (row == 1 ? 8 + column / 3 : row / 2 * 4 + column) & 1) == 1;
            var (left, right) = (Draw(At(1)), Draw(At(2)));
            var worst = Enumerable.Range(0, TileSet.Pixels).Count(y => Differs(left, TileSet.Pixels - 1, right, 0, y));
            // A slanting wave or bank may move by a pixel from one column to the next.
            if (worst > 6)
            {
                seams.Add($"{around:b10}: {worst}");
            }

            Neighbors At(int column) => Known(new Neighbors(
                Wet(0, column), Wet(1, column + 1), Wet(2, column), Wet(1, column - 1), Wet(0, column + 1), Wet(2, column + 1), Wet(2, column - 1), Wet(0, column - 1)));
        }
        Assert.Empty(seams);

        byte[] Draw(Neighbors cells) => tiles.TryGetValue(cells, out var known) ? known : tiles[cells] = Pool.Draw(floor, cells, Colors).Pixels;
    }

    // The game knows no corner that lies beside dry ground.
    private static Neighbors Known(Neighbors cells) => cells with
    {
        NE = cells.NE && cells.N && cells.E, SE = cells.SE && cells.S && cells.E, SW = cells.SW && cells.S && cells.W, NW = cells.NW && cells.N && cells.W,
    };

    private static bool Differs(byte[] left, int leftColumn, byte[] right, int rightColumn, int y)
    {
        var (a, b) = ((y * TileSet.Pixels + leftColumn) * 4, (y * TileSet.Pixels + rightColumn) * 4);
        return Enumerable.Range(0, 3).Sum(channel => Math.Abs(left[a + channel] - right[b + channel])) > 90;
    }
}
