namespace Quarn;

/// <summary>
/// Shows one part of a texture in place of another, such as a face in another mood. Both parts are in pixels from the
/// texture's upper left corner and equally large. Their outermost pixels stay as they are: in a small window, they mix with
/// their neighbours on the texture.
/// </summary>
public readonly record struct ImagePatch(Rect Covered, Rect Shown)
{
    private const float Rim = 4;

    internal ImagePatch WithoutRim() => new(Shrink(Covered), Shrink(Shown));

    private static Rect Shrink(Rect area) => new(area.X + Rim, area.Y + Rim, area.Width - 2 * Rim, area.Height - 2 * Rim);
}
