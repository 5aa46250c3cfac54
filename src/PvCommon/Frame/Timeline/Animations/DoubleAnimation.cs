/*
 * Interpolates linearly: from 10 to 20, progress 0.25 gives 12.5.
 */
namespace PvCommon.Timeline;

public sealed class DoubleAnimation : ValueAnimation<double>
{
    public override double Value => From + (To - From) * Progress;
}
