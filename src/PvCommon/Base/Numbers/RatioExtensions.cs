/*
 * Limits a ratio to between zero and the whole, so 1,200,000 millionths become 1,000,000.
 */
namespace PvCommon;

public static class RatioExtensions
{
    public static Ratio Clip(this Ratio x) => new(Math.Clamp(x.PerMillion, 0, Ratio.Million));
}
