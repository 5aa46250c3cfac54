/*
 * Interpolates linearly: from 2 to 4, progress 0.5 gives 3.
 */
namespace PvCommon.Timeline;

public sealed class FloatAnimation : ValueAnimation<float>
{
    public override float Value => From + (To - From) * Progress;
}
