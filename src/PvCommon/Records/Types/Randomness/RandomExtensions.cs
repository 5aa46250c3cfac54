/*
 * Decides chances given in three scales. Percentage compares its quotient with a random double,
 * while the whole-number scales share HitInternal.
 */
using PvCommon.Randoms;

namespace GeneratedCommon.CommonTypes;

/// <summary>Whether a chance comes true. What is certain takes no draw, everything else one.</summary>
public static class RandomExtensions
{
    public static bool Hit(this RandomBase random, Percentage probability) =>
        probability.Quotient is > 0 and var chance && (chance >= 1 || random.NextDouble() <= chance);

    public static bool Hit(this RandomBase random, Permyriad probability) => random.HitInternal(probability.Value, Permyriad.Denominator);

    public static bool Hit(this RandomBase random, PerMillion probability) => random.HitInternal(probability.Value, PerMillion.Denominator);

    /// <summary>
    /// Zero and negative chances miss, and max or more hits. Otherwise 2,500 of 10,000 hits when
    /// the number drawn from 1 upwards is at most 2,500.
    /// </summary>
    public static bool HitInternal(this RandomBase random, int probability, int max) =>
        probability >= 1 && (probability >= max || random.NextUInt(1, (uint)max + 1) <= probability);
}
