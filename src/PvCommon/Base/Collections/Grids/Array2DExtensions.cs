/*
 * Trims, extends and magnifies grids, each time into a new grid that leaves the source as it was.
 * The margin reported by Trimmed can be given to Extended, with the same value, to restore the
 * original size and content.
 */
namespace PvCommon;

public static class Array2DExtensions
{
    /// <summary>Cuts away the border that holds only the given value.</summary>
    public static Array2D<T> Trimmed<T>(this Array2D<T> source, T trimTarget, out Margin trimmedMargin)
    {
        // Starts outside the grid on each side, so that the first row with other content sets all
        // four; bottom stays at -1 if there is none.
        var (left, top, right, bottom) = (source.Width, source.Height, -1, -1);
        for (var y = 0; y < source.Height; y++)
        {
            ReadOnlySpan<T> row = source.GetRow(y);
            var first = row.IndexOfAnyExcept(trimTarget);
            if (first < 0)
            {
                continue;
            }

            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(trimTarget));
            top = Math.Min(top, y);
            bottom = y;
        }

        if (bottom < 0)
        {
            // The whole size is booked on the left and top, so the margins still add up to the
            // source's width and height.
            trimmedMargin = new(source.Width, source.Height, 0, 0);
            return new([], 0, 0);
        }

        // In a 5 by 3 grid with content only at columns 1 and 2 of row 1, the margin is 1, 1, 2, 1
        // and the result is 2 by 1.
        trimmedMargin = new(left, top, source.Width - right - 1, source.Height - bottom - 1);
        return source.Slice(left, right - left + 1, top, bottom - top + 1);
    }

    /// <summary>Adds a border.</summary>
    public static Array2D<T> Extended<T>(this Array2D<T> source, T appendValue, Margin margin)
    {
        var (left, top, right, bottom) = margin;
        if (left < 0 || top < 0 || right < 0 || bottom < 0)
        {
            throw new ArgumentOutOfRangeException(null, "margin can not be minus");
        }

        // The new grid is filled with the border value first, so only the source's rows need
        // copying. Extending an empty grid in one direction only throws, as width and height must
        // be zero together.
        var result = new Array2D<T>(left + right + source.Width, top + bottom + source.Height, appendValue);
        for (var y = 0; y < source.Height; y++)
        {
            source.GetRow(y).CopyTo(result.GetRow(top + y)[left..]);
        }

        return result;
    }

    /// <summary>Makes each cell a square block of equal cells.</summary>
    public static Array2D<T> Magnified<T>(this Array2D<T> source, ushort magnification)
    {
        var result = new Array2D<T>(source.Width * magnification, source.Height * magnification, default!);
        for (var y = 0; y < result.Height; y++)
        {
            for (var x = 0; x < result.Width; x++)
            {
                // Integer division maps a block to its cell: at magnification 3, columns 0 to 2
                // read column 0 and 3 to 5 read column 1. Magnification 0 gives an empty grid and
                // never gets here.
                result[x, y] = source[x / magnification, y / magnification];
            }
        }

        return result;
    }
}
