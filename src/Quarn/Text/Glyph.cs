namespace Quarn;

/// <summary>A drawn character, white, in pixels of the asked size.</summary>
/// <param name="Texture">The atlas that holds it; null for a blank.</param>
/// <param name="Uv">Where in the atlas, 0 to 1.</param>
/// <param name="Area">Where it stands, seen from the pen on the base line; y grows upwards.</param>
public readonly record struct Glyph(Texture? Texture, Rect Uv, Rect Area);
