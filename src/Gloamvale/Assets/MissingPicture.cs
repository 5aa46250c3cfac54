namespace Pelvane.Gloamvale;

/// <summary>The chessboard that players see where a picture is missing.</summary>
internal static class MissingPicture
{
    private const int Size = 40;
    private const string Animations = "Kinemora/";

    private static readonly PixelTexture Texture = PixelTexture.CreateMissing(Size, Size);
    private static readonly Sprite Sprite = new(Texture.Name, Texture, new Rect(0, 0, Size, Size), new(0.5f));

    private static readonly KinemoraTemplate Animation = new(
        1,
        [Texture.Name],
        [new KinemoraCell(0, 0, 0, Size, Size, Size / 2, Size / 2)],
        [new KinemoraPart("chessboard")],
        [new KinemoraClip("still", 1, 60, [new KinemoraTrack(0, KinemoraChannel.Cell, [0], [0])])]);

    /// <summary>The chessboard as an asset of a type, or null for assets that are neither pictures nor sprite animations.</summary>
    public static object? As(Type type, string assetName) =>
        type == typeof(Sprite) ? Sprite :
        type == typeof(Texture) ? Texture :
        type == typeof(Template) && assetName.StartsWith(Animations, StringComparison.OrdinalIgnoreCase) ? new Template(Texture.Name, () => Animation.Build(Texture.Name, _ => Texture, _ => new QuarnObject(Texture.Name))) :
        null;
}
