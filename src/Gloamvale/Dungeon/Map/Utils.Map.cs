using MapGenerator;
using PvCommon.Randoms;

namespace InGame;

/// <summary>Calculations on cells and maps.</summary>
public static partial class Utils
{
    /// <inheritdoc cref="RandomRange(int, int, RandomBase)"/>
    public static int RandomRange(int minInclusive, int maxInclusive, SubtractiveRandom random) =>
        random.Next(minInclusive, Math.Max(minInclusive, maxInclusive) + 1);

    /// <summary>The direction of a way; only the signs count, and no way points north.</summary>
    public static Dir ToDir(Loc delta) => default(Loc).Toward(delta);

    /// <summary>The cells of a 2 × 2 character that face another cell, and the direction from them to it.</summary>
    public static (Loc[] Locs, Dir Dir) CalcFrontQuad(Loc srcQuadLoc, Loc dstLoc)
    {
        var quad = srcQuadLoc.Quad();
        var nearest = dstLoc.NearestLoc(quad);
        var dir = nearest.Toward(dstLoc);
        if (dir.IsDiagonal())
        {
            return ([nearest], dir);
        }

        var right = nearest.Right(dir);
        return ([nearest, quad.Contains(right) ? right : nearest.Left(dir)], dir);
    }

    /// <summary>Cuts away the walls around a map; the offset is where the rest lay.</summary>
    public static (char[,] Map, Loc Offset) TrimMargin(char[,] map)
    {
        var (top, left, bottom, right) = (int.MaxValue, int.MaxValue, -1, -1);
        for (var row = 0; row < map.GetLength(0); row++)
        {
            for (var col = 0; col < map.GetLength(1); col++)
            {
                if (map[row, col] == MapCell.Wall)
                {
                    continue;
                }

                (top, bottom) = (Math.Min(top, row), Math.Max(bottom, row));
                (left, right) = (Math.Min(left, col), Math.Max(right, col));
            }
        }

        if (bottom < 0)
        {
            throw new ArgumentException("The map has nothing but walls: draw at least one room.", nameof(map));
        }

        return (map.PartialCopy(top, left, bottom - top + 1, right - left + 1), new Loc(top, left));
    }

    /// <summary>Puts walls around a map.</summary>
    public static char[,] WithMargin(char[,] map, int marginRow, int marginCol)
    {
        var (rows, cols) = (map.GetLength(0), map.GetLength(1));
        var widened = CreateArray2D(rows + 2 * marginRow, cols + 2 * marginCol, MapCell.Wall);
        for (var row = 0; row < rows; row++)
        {
            for (var col = 0; col < cols; col++)
            {
                widened[row + marginRow, col + marginCol] = map[row, col];
            }
        }

        return widened;
    }
}
