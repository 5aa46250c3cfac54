namespace InGame;

/// <summary>What abilities against a family of enemies make of damage.</summary>
public static class AbilityFactor
{
    public static int CalcProductValue(CharacterBase target, AbilityType abilityType, int value) =>
        GetFactor(target, abilityType) is { } factor ? (int)(factor * value) : value;

    public static int EnemyKiller(CharacterBase attacker, int damage, EnemyType enemyType) =>
        Ability.GetEnemyKillerAbilityType(enemyType) is { } ability ? CalcProductValue(attacker, ability, damage) : damage;

    /// <summary>What a factor has above 1 is taken off: 1.2 leaves four fifths.</summary>
    public static int EnemyProtector(CharacterBase target, int damage, EnemyType enemyType) =>
        Ability.GetEnemyProtectorAbilityType(enemyType) is { } ability && GetFactor(target, ability) is { } factor
            ? (int)(damage * (1 - factor) + damage)
            : damage;

    private static float? GetFactor(CharacterBase character, AbilityType abilityType) =>
        character.GetAbilityProductValue(abilityType, percent => percent / 100f);
}
