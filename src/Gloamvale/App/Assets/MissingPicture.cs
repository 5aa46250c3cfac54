using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>A red and black chessboard that stands for a picture that isn't there.</summary>
internal static class MissingPicture
{
    private const int Size = 40;
    private const int Square = 10;

    private static readonly Texture Picture = new("missing", Size, Size, Paint());
    private static readonly Sprite Chessboard = new(Picture.Name, Picture, new Rect(0, 0, Size, Size), new(0.5f));

    /// <summary>The chessboard as an asset of a type, or null for assets that are no pictures.</summary>
    public static object? As(Type type) => type == typeof(Sprite) ? Chessboard : type == typeof(Texture) ? Picture : null;

    private static byte[] Paint()
    {
        var pixels = new byte[Size * Size * 4];
        for (var i = 0; i < Size * Size; i++)
        {
            var isRed = ((i / Size / Square) + (i % Size / Square)) % 2 == 0;
            pixels[i * 4] = isRed ? (byte)0xFF : (byte)0;
            pixels[(i * 4) + 3] = 0xFF;
        }

        return pixels;
    }
}
