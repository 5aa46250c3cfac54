/*
 * Works out what the player's abilities and equipment add up to. FilterAbilityValues gathers the
 * values of one ability from each source, and both GetAbilityValues methods turn its result into
 * arrays. Offense and Defense add a floored ability bonus to the strength of what is worn.
 */
namespace InGame;

public sealed partial class Player
{
    /// <summary>What the player has got for a boosted run.</summary>
    public Ability? BoostAbility { get; }

    public bool IsBoosting => BoostAbility is not null;

    /// <summary>
    /// Neither part can pull the other down: a weapon with Strength 4 and Value -6 counts as 0, and
    /// so does a negative ability sum.
    /// </summary>
    public override int Offense =>
        GetStrength(EquippedWeapon) + Math.Max(0, GetAbilitySumValueOrDefault(AbilityType.OffenseUp, 0));

    public override int Defense =>
        GetStrength(EquippedShield) + Math.Max(0, GetAbilitySumValueOrDefault(AbilityType.DefenseUp, 0));

    /// <summary>From equipment, from the character, from a boost, from headgear.</summary>
    public IEnumerable<int> FilterAbilityValues(AbilityType abilityType)
    {
        // Evaluated lazily and without merging, so an ability found in two sources gives two
        // values. Only the boost's value is converted, according to the version of the run's
        // records.
        return EquippedItems().SelectMany(item => item.GetAbilityValues(abilityType))
            .Concat(GetValues(_master.Abilities))
            .Concat(GetValues(BoostAbility is null ? null : [BoostAbility]).Select(value => Prolonged.Boost(value, SaveDataVersion)))
            .Concat(GetValues(Headgear?.Abilities));

        IEnumerable<int> GetValues(Ability[]? abilities) =>
            from ability in abilities ?? []
            where ability.Id == abilityType
            select ability.Value;
    }

    public override int[] GetAbilityValues(AbilityType abilityType) => [.. FilterAbilityValues(abilityType)];

    public int[] GetAbilityValues(AbilityType[] abilityTypes) => [.. abilityTypes.SelectMany(FilterAbilityValues)];

    /// <summary>Lets a new run begin with the hit points that abilities add.</summary>
    public void SetupReinforcementByAbility() => IncreaseMaxHp(GetAbilitySumValueOrDefault(AbilityType.MaxHpUp, 0));

    private static int GetStrength(DungeonItem? equipment) => equipment is null ? 0 : Math.Max(0, equipment.Strength + equipment.Value);
}
