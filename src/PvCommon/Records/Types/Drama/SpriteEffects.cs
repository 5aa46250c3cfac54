namespace GeneratedCommon.Drama;

/// <summary>How a portrait is mirrored.</summary>
[Flags, Fast]
public enum SpriteEffects
{
    FlipHorizontally = 1,
    FlipVertically = 2,
}
