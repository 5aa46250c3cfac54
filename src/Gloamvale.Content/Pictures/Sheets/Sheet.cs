using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>Many pictures side by side on one texture.</summary>
internal sealed class Sheet
{
    // Keeps neighbours apart when the sheet is drawn smaller.
    private const int Gap = 2;

    private readonly byte[] _pixels;

    private Sheet(int width, int height, (int X, int Y)[] places)
    {
        (Width, Height, Places) = (width, height, places);
        _pixels = new byte[width * height * 4];
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>The upper left corner of each picture, in the order given.</summary>
    public IReadOnlyList<(int X, int Y)> Places { get; }

    /// <summary>Stands the pictures on shelves, the tallest ones first.</summary>
    public static Sheet Pack(IReadOnlyList<Picture> pictures)
    {
        var area = pictures.Sum(picture => (picture.Width + Gap) * (picture.Height + Gap));
        var width = Math.Max(pictures.Max(picture => picture.Width + 2 * Gap), (int)MathF.Sqrt(area * 1.08f));
        var places = new (int X, int Y)[pictures.Count];
        var (x, y, shelf) = (Gap, Gap, 0);
        foreach (var index in Enumerable.Range(0, pictures.Count).OrderByDescending(i => pictures[i].Height).ThenBy(i => i))
        {
            var picture = pictures[index];
            if (x + picture.Width + Gap > width)
            {
                (x, y, shelf) = (Gap, y + shelf + Gap, 0);
            }

            places[index] = (x, y);
            x += picture.Width + Gap;
            shelf = Math.Max(shelf, picture.Height);
        }
        var sheet = new Sheet(width, y + shelf + Gap, places);
        for (var i = 0; i < pictures.Count; i++)
        {
            sheet.Copy(pictures[i], places[i]);
        }

        return sheet;
    }

    public byte[] ToPng() => new Picture(0, 0, Width, Height, _pixels).ToPng();

    private void Copy(Picture picture, (int X, int Y) place)
    {
        for (var row = 0; row < picture.Height; row++)
        {
            picture.Pixels.AsSpan(row * picture.Width * 4, picture.Width * 4).CopyTo(_pixels.AsSpan(((place.Y + row) * Width + place.X) * 4));
        }
    }
}
