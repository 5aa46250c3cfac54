/*
 * Asks a nullable set of flags for one kind of mirroring; null counts as no mirroring at all.
 */
namespace GeneratedCommon.Drama;

public static partial class SpriteEffectsExtensions
{
    public static bool IsFlipHorizontally(this SpriteEffects? effets) => effets?.HasFlag(SpriteEffects.FlipHorizontally) ?? false;

    public static bool IsFlipVertically(this SpriteEffects? effets) => effets?.HasFlag(SpriteEffects.FlipVertically) ?? false;
}
