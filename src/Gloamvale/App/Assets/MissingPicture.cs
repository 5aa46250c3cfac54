using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>The chessboard that players see where a picture is missing.</summary>
internal static class MissingPicture
{
    private const int Size = 40;

    private static readonly PixelTexture Texture = PixelTexture.CreateMissing(Size, Size);
    private static readonly Sprite Sprite = new(Texture.Name, Texture, new Rect(0, 0, Size, Size), new(0.5f));

    /// <summary>The chessboard as an asset of a type, or null for assets that are no pictures.</summary>
    public static object? As(Type type) =>
        type == typeof(Sprite) ? Sprite :
        type == typeof(Texture) ? Texture :
        null;
}
