namespace Quarn;

/// <summary>A whole texture, or what a camera draws into one.</summary>
public sealed class RawImage : Graphic
{
    private Texture? _texture;

    public Texture? Texture
    {
        get => _texture;
        set => Change(ref _texture, value);
    }

    protected override void Build(GraphicMesh mesh, float scale) =>
        mesh.AddQuad(RectTransform.Rect, Color, _texture, new Rect(0, 0, 1, 1));
}
