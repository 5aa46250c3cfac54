/*
 * Draws one quad through the object's world matrix, and adds nothing without a sprite or when the
 * alpha is 0.
 */
namespace Quarn;

/// <summary>Shows a sprite at its object's place.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public override void Draw(DrawList list)
    {
        if (Sprite is { } sprite && Color.A > 0)
        {
            list.Quad(Transform.WorldMatrix, sprite.WorldArea, sprite.Texture, sprite.Uv, Color);
        }
    }
}
