using PvCommon.Randoms;

namespace InGame;

public abstract partial class CharacterBase
{
    public virtual bool HasAbility(AbilityType abilityType) => GetAbilityValues(abilityType).Length > 0;

    /// <summary>Null when the character lacks the ability.</summary>
    public int? GetAbilitySumValue(AbilityType abilityType) =>
        GetAbilityValues(abilityType) is { Length: > 0 } values ? values.Sum() : null;

    /// <inheritdoc cref="GetAbilitySumValue"/>
    public float? GetAbilityProductValue(AbilityType abilityType, Func<int, float> selector) =>
        GetAbilityValues(abilityType) is { Length: > 0 } values ? values.Aggregate(1f, (product, value) => product * selector(value)) : null;

    /// <summary>How strong the ability is, once for each of its sources.</summary>
    public abstract int[] GetAbilityValues(AbilityType abilityType);

    public int GetAbilitySumValueOrDefault(AbilityType abilityType, int defaultValue) =>
        GetAbilitySumValue(abilityType) ?? defaultValue;

    /// <summary>What the ability leaves of damage: 1 for all of it.</summary>
    public float CalcDamageReductionFactorByAbility(AbilityType abilityType) =>
        GetAbilityProductValue(abilityType, ToFactor) ?? 1;

    /// <summary>Whether an ability wards something off. Who lacks it takes no draw.</summary>
    public bool Guard(AbilityType guardAbility, RandomBase random) =>
        GetAbilitySumValue(guardAbility) is { } probability && Utils.IsFire(probability, random);

    /// <inheritdoc cref="Guard"/>
    public bool DrawStatusAilmentGuardProbability(StatusType statusType, RandomBase random) =>
        statusType.ToGuardAbilityType() is { } ability && Guard(ability, random);
}
