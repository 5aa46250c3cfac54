using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A lasting property and how strong it is, in a unit that each property sets.</summary>
[Record(Key = nameof(Id))]
public sealed partial class Ability
{
    [Field(0)] public AbilityType Id { get; set; }

    [Field(1)] public int Value { get; set; }

    /// <summary>The ability that makes attacks on such an enemy stronger.</summary>
    public static AbilityType? GetEnemyKillerAbilityType(EnemyType type) => OfEnemyType(AbilityType.BeastKiller, type);

    /// <summary>The ability that makes attacks by such an enemy weaker.</summary>
    public static AbilityType? GetEnemyProtectorAbilityType(EnemyType type) => OfEnemyType(AbilityType.BeastProtector, type);

    /// <summary>Both series of abilities follow the order of the enemy types.</summary>
    private static AbilityType? OfEnemyType(AbilityType first, EnemyType type) =>
        type is >= EnemyType.Beast and <= EnemyType.Devil ? first + (type - EnemyType.Beast) : null;
}
