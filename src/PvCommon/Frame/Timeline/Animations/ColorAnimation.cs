/*
 * Blends From into To with Color.Lerp, using the eased Progress.
 */
using Quarn;

namespace PvCommon.Timeline;

public sealed class ColorAnimation : ValueAnimation<Color>
{
    public override Color Value => Color.Lerp(From, To, Progress);
}
