/*
 * Interpolates and cuts towards zero: 0 to 10 at 0.59 gives 5.
 */
namespace PvCommon.Timeline;

public sealed class IntegerAnimation : ValueAnimation<int>
{
    public override int Value => (int)(Progress * (To - From) + From);
}
