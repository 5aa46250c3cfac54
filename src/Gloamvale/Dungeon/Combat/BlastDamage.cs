/*
 * Describes an explosion by its type, with bounds that matter only for a range, and works out the
 * damage to a given target. At 51 Hp, HpHalf takes 25; under Adversity it falls through to the
 * last case and takes 50, leaving 1.
 */
using PvCommon.Randoms;

namespace InGame;

/// <summary>How hard an explosion hits.</summary>
public readonly record struct BlastDamage
{
    public BlastDamage(BlastDamageType type) => Type = type;

    public BlastDamage(int minValue, int maxValue)
    {
        Type = BlastDamageType.Range;
        MinValue = minValue;
        MaxValue = maxValue;
    }

    public BlastDamageType Type { get; }

    public int MinValue { get; }

    public int MaxValue { get; }

    public bool IsDeath => Type == BlastDamageType.Death;

    /// <summary>Only a range takes a draw.</summary>
    public int GetDamage(CharacterBase target, RandomBase random) => Type switch
    {
        BlastDamageType.Range => Utils.RandomRange(Math.Max(1, MinValue), MaxValue, random),
        BlastDamageType.Death => target.Hp,
        BlastDamageType.HpHalf when !target.IsStatus(StatusType.Adversity) => Math.Max(1, target.Hp / 2),
        _ => Math.Max(1, target.Hp - 1),
    };
}
