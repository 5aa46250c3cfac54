/*
 * Checks the grid operations of Array2D and the downcasting of arrays. Grids are written as texts
 * with a space between rows, which Read and Write translate, so an expected grid can be compared
 * at a glance.
 */
namespace PvCommon.Tests.Base.Collections;

public class Array2DTests
{
    /// <summary>
    /// Only the border goes; the empty row within "10 00 01" stays. A grid with nothing in it is
    /// counted wholly as left and top, here 3 and 2.
    /// </summary>
    [Theory]
    [InlineData("000 056 000", "56", 1, 1, 0, 1)]
    [InlineData("100 000 001", "100 000 001", 0, 0, 0, 0)]
    [InlineData("0100 0000 0010 0000", "10 00 01", 1, 0, 1, 1)]
    [InlineData("000 000", "", 3, 2, 0, 0)]
    [InlineData("", "", 0, 0, 0, 0)]
    public void TrimmingCutsTheEmptyBorder(string rows, string expected, int left, int top, int right, int bottom)
    {
        Assert.Equal(expected, Write(Read(rows).Trimmed('0', out var margin)));
        Assert.Equal(new Margin(left, top, right, bottom), margin);
    }

    [Fact]
    public void GridsAreExtendedMagnifiedAndSliced()
    {
        var grid = Read("12 34");

        Assert.Equal("012 034 000 000", Write(grid.Extended('0', new(1, 0, 0, 2))));
        Assert.Equal("1122 1122 3344 3344", Write(grid.Magnified(2)));
        Assert.Equal("4", Write(grid.Slice(1, 1, 1, 1)));
        Assert.True(grid.Magnified(0).IsNull);
        Assert.Equal($"1,2{Environment.NewLine}3,4{Environment.NewLine}", grid.ToString());

        var clone = grid.Clone();
        // The column comes first in the index: [0, 1] is the 3 of the second row.
        clone[0, 1] = '9';
        Assert.Equal(["12 94", "12 34"], [Write(clone), Write(grid)]);
    }

    [Fact]
    public void ImpossibleSizesAreRefused()
    {
        // One side of zero is refused, whereas Read("") makes a valid grid of 0 by 0.
        Assert.Equal(
            "width:3 or height:0 is invalid", Assert.Throws<ArgumentException>(() => new Array2D<int>(3, 0, 0)).Message);
        Assert.Throws<ArgumentOutOfRangeException>(() => Read("12 34").Slice(1, 2, 0, 1));
        Assert.Equal(
            "margin can not be minus",
            Assert.Throws<ArgumentOutOfRangeException>(() => Read("1").Extended('0', new(-1))).Message);
    }

    [Fact]
    public void DowncastingChecksTheItems()
    {
        string[] texts = ["a"];
        // This array really is a string[] and comes back as the same object. An object[] that
        // merely holds strings cannot be cast, so its items are checked and copied.
        Assert.Same(texts, ((object[])texts).Downcast<object, string>());
        Assert.Equal(texts, new object[] { "a" }.Downcast<object, string>());
        Assert.Throws<InvalidCastException>(() => new object[] { 1 }.Downcast<object, string>());
    }

    private static Array2D<char> Read(string rows)
    {
        var lines = rows.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The first row sets the width, so all rows must be equally long.
        return new([.. string.Concat(lines)], lines.FirstOrDefault("").Length, lines.Length);
    }

    /// <summary>
    /// Chunk refuses a size of 0, which an empty grid would give.
    /// </summary>
    private static string Write(Array2D<char> grid) => string.Join(" ", grid.Values.Chunk(Math.Max(1, grid.Width)).Select(x => new string(x)));
}
