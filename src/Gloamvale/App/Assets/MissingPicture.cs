using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>A red and black chessboard that stands for a picture that isn't there.</summary>
internal static class MissingPicture
{
    private const int Size = 40;
    private const int Square = 10;

    private static readonly PixelTexture Texture = Paint();
    private static readonly Sprite Sprite = new(Texture.Name, Texture, new Rect(0, 0, Size, Size), new(0.5f));

    /// <summary>The chessboard as an asset of a type, or null for assets that are no pictures.</summary>
    public static object? As(Type type) =>
        type == typeof(Sprite) ? Sprite :
        type == typeof(Texture) ? Texture :
        null;

    private static PixelTexture Paint()
    {
        var texture = new PixelTexture("missing", Size, Size);
        for (var i = 0; i < Size * Size; i++)
        {
            var isRed = (i / Size / Square + i % Size / Square) % 2 == 0;
            texture.Pixels[i * 4] = isRed ? byte.MaxValue : byte.MinValue;
            texture.Pixels[i * 4 + 3] = byte.MaxValue;
        }

        return texture;
    }
}
