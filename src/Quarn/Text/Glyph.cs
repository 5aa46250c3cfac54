namespace Quarn;

/// <summary>A drawn character, measured in pixels of the asked size; its lower left corner is relative to the pen on the base line.</summary>
/// <param name="Texture">The atlas that holds it; null for a blank.</param>
/// <param name="Uv">Where in the atlas, 0 to 1.</param>
/// <param name="Area">Where it stands beside the pen.</param>
/// <param name="Advance">How far the pen moves.</param>
public readonly record struct Glyph(Texture? Texture, Rect Uv, Rect Area, float Advance);
