/*
 * Checks Painter by painting small clay models and looking at the picture's bounds and single
 * pixels, and checks that Sheet.Pack keeps pictures apart. Flat materials give exact colours to
 * compare, and ColorAt reads them by coordinates relative to the model's origin.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;

namespace Gloamvale.Content.Tests.Pictures;

public sealed class PainterTests
{
    private static readonly View Front = new(100, 0) { Outline = 2 };

    [Fact]
    public void APictureIsTrimmedAndKnowsItsOrigin()
    {
        var clay = new Clay();
        clay.Ball(Flat("#FFFFFF"), new Vector3(0.3f, 0.2f, 0), 0.2f);
        var picture = Painter.Paint(clay, Front);
        // The ranges allow one pixel either way around 100 pixels to a unit with y pointing down:
        // left 30 - 20 - 2 = 8, top -20 - 20 - 2 = -42, and both sides 40 + 2 * 2 = 44.
        Assert.InRange(picture.Left, 7, 9);
        Assert.InRange(picture.Top, -43, -41);
        Assert.InRange(picture.Width, 43, 45);
        Assert.InRange(picture.Height, 43, 45);
    }

    [Fact]
    public void NearerPartsHideFartherOnesAndHiddenOnesLeaveAHole()
    {
        var clay = new Clay();
        clay.Part().Box(Flat("#FF0000"), Vector3.Zero, new Vector3(0.3f, 0.3f, 0.1f), 0);
        clay.Part().Box(Flat("#0000FF"), new Vector3(0.15f, 0, 0.5f), new Vector3(0.1f, 0.1f, 0.1f), 0);
        clay.Part().Box(Material.Hidden, new Vector3(-0.15f, 0, 0.5f), new Vector3(0.1f, 0.1f, 0.1f), 0);
        var picture = Painter.Paint(clay, Front);
        Assert.Equal("FF0000FF", ColorAt(picture, 0, 22));
        Assert.Equal("0000FFFF", ColorAt(picture, 15, 0));
        // Only the alpha is compared. The hidden box cuts through the red one behind it instead of
        // showing it.
        Assert.EndsWith("00", ColorAt(picture, -15, 0));
    }

    [Fact]
    public void ASheetHoldsEveryPictureWithoutOverlap()
    {
        // The remainders give mixed sizes that are the same on each run, 3 to 33 wide and 2 to 24
        // high.
        var pictures = Enumerable.Range(1, 40).Select(i => Filled(i * 7 % 31 + 3, i * 11 % 23 + 2)).ToList();
        var sheet = Sheet.Pack(pictures);
        var taken = new bool[sheet.Width, sheet.Height];
        for (var i = 0; i < pictures.Count; i++)
        {
            for (var x = 0; x < pictures[i].Width; x++)
            {
                for (var y = 0; y < pictures[i].Height; y++)
                {
                    // A place outside the sheet fails here too, as the index is then out of range.
                    ref var place = ref taken[sheet.Places[i].X + x, sheet.Places[i].Y + y];
                    Assert.False(place);
                    place = true;
                }
            }
        }
    }

    private static Material Flat(string color) => new(Palette.Parse(color)) { Flat = true };

    private static Picture Filled(int width, int height) => new(0, 0, width, height, new byte[width * height * 4]);

    /// <summary>
    /// Takes the four bytes of one pixel, alpha last. With Left and Top at -32 and a width of 64,
    /// (0, 22) starts at byte (54 * 64 + 32) * 4 = 13952.
    /// </summary>
    private static string ColorAt(Picture picture, int x, int y) =>
        Convert.ToHexString(picture.Pixels.AsSpan(((y - picture.Top) * picture.Width + x - picture.Left) * 4, 4));
}
