/*
 * Interpolates and cuts towards zero: 0 to -10 at 0.59 gives -5.
 */
namespace PvCommon.Timeline;

public sealed class LongIntegerAnimation : ValueAnimation<long>
{
    public override long Value => (long)(Progress * (To - From) + From);
}
