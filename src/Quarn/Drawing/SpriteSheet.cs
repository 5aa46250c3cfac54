using System.Numerics;
using System.Text.Json;

namespace Quarn;

/// <summary>How a texture is cut into sprites: the file that lies beside the picture of a sheet.</summary>
/// <param name="PixelsPerUnit">How many pixels make one unit of the world.</param>
/// <param name="Areas">The sprites in their order.</param>
public sealed record SpriteSheet(float PixelsPerUnit, SpriteArea[] Areas)
{
    public static SpriteSheet Read(Stream stream) =>
        JsonSerializer.Deserialize<SpriteSheet>(stream) ?? throw new InvalidDataException("The sprite sheet is empty: build the pictures again.");

    public void Write(Stream stream) => JsonSerializer.Serialize(stream, this);

    public Sprite[] Cut(Texture texture) =>
        [.. Areas.Select(area => new Sprite(
            area.Name,
            texture,
            new Rect(area.X, area.Y, area.Width, area.Height),
            new Vector2(area.PivotX, area.PivotY),
            new Edges(area.Border),
            PixelsPerUnit))];
}
