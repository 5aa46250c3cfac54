using PvCommon.Randoms;

namespace GeneratedCommon.CommonTypes;

/// <summary>Each takes one draw, also from a range of one value.</summary>
public static class RandomnessExtensions
{
    public static int NextInclusive(this RandomBase random, IntClosedRandomness range) => random.NextInclusive(range.Min, range.Max);

    public static Permyriad NextInclusive(this RandomBase random, PermyriadClosedRandomness range) => new(random.NextInclusive(range.Min.Value, range.Max.Value));
}
