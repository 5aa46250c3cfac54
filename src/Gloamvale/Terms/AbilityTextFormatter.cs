using System.Globalization;
using static Pelvane.Gloamvale.TermDefinition.Ability;

namespace Pelvane.Gloamvale;

/// <summary>Says what an ability does: briefly in lists, with its strength in details.</summary>
public static class AbilityTextFormatter
{
    /// <summary>Empty for an ability that only the description of its item tells, or that the player needn't know of.</summary>
    public static string Format(Ability? ability, bool isDetail) => ability?.Id switch
    {
        AbilityType.BeastKiller => FormatFactor(ability, BeastKiller, isDetail),
        AbilityType.InorganicKiller => FormatFactor(ability, InorganicKiller, isDetail),
        AbilityType.DemiHumanKiller => FormatFactor(ability, DemiHumanKiller, isDetail),
        AbilityType.DragonKiller => FormatFactor(ability, DragonKiller, isDetail),
        AbilityType.SlimeKiller => FormatFactor(ability, SlimeKiller, isDetail),
        AbilityType.PlantKiller => FormatFactor(ability, PlantKiller, isDetail),
        AbilityType.DevilKiller => FormatFactor(ability, DevilKiller, isDetail),
        AbilityType.BeastProtector => FormatFactor(ability, BeastProtector, isDetail),
        AbilityType.InorganicProtector => FormatFactor(ability, InorganicProtector, isDetail),
        AbilityType.DemiHumanProtector => FormatFactor(ability, DemiHumanProtector, isDetail),
        AbilityType.DragonProtector => FormatFactor(ability, DragonProtector, isDetail),
        AbilityType.SlimeProtector => FormatFactor(ability, SlimeProtector, isDetail),
        AbilityType.PlantProtector => FormatFactor(ability, PlantProtector, isDetail),
        AbilityType.DevilProtector => FormatFactor(ability, DevilProtector, isDetail),
        AbilityType.ExpUp => FormatFactor(ability, ExpUp, isDetail),
        AbilityType.NoEffectStatusBlindness => FormatPercent(ability, BlindnessInvalidity, BlindnessResistance, isDetail),
        AbilityType.NoEffectStatusDeepSleep => FormatPercent(ability, DeepSleepInvalidity, DeepSleepResistance, isDetail),
        AbilityType.NoEffectStatusConfusion => FormatPercent(ability, ConfusionInvalidity, ConfusionResistance, isDetail),
        AbilityType.NoEffectStatusDoubleSpeed => FormatPercent(ability, DoubleSpeedInvalidity, DoubleSpeedResistance, isDetail),
        AbilityType.NoEffectStatusHalfSpeed => FormatPercent(ability, HalfSpeedInvalidity, HalfSpeedResistance, isDetail),
        AbilityType.NoEffectStatusSeal => FormatPercent(ability, SealInvalidity, SealResistance, isDetail),
        AbilityType.NoEffectPoison => FormatPercent(ability, PoisonInvalidity, PoisonResistance, isDetail),
        AbilityType.NoEffectDowngradeEquippedWeapon or AbilityType.NoEffectDowngradeEquippedShield or AbilityType.NoEffectDowngradeSwordAndShield =>
            FormatPercent(ability, DowngradeInvalidity, DowngradeResistance, isDetail),
        AbilityType.NoEffectSwapLoc => FormatPercent(ability, SwapLocInvalidity, SwapLocResistance, isDetail),
        AbilityType.NoEffectWarp => FormatPercent(ability, WarpInvalidity, WarpResistance, isDetail),
        AbilityType.NoEffectTrip => FormatPercent(ability, TripInvalidity, TripResistance, isDetail),
        AbilityType.NoEffectCurse => FormatPercent(ability, CurseInvalidity, CurseResistance, isDetail),
        AbilityType.BlastReduction => FormatRawPercent(ability, BlastReduction, isDetail),
        AbilityType.NoEffectTrap => FormatRawPercent(ability, NoEffectTrap, isDetail),
        AbilityType.AccuracyUp => FormatPercentF(ability, AccuracyUp, isDetail),
        AbilityType.CriticalHitUp => FormatPercentF(ability, CriticalHitUp, isDetail),
        AbilityType.EvasionUp => FormatPercentF(ability, EvasionUp, isDetail),
        AbilityType.MaxHpUp => FormatValue(ability, MaxHpUp, isDetail),
        AbilityType.SatietySpeedChange => ability.Value <= 100 ? SatietySpeedDown : SatietySpeedUp,
        AbilityType.FireReduction => FireReduction,
        AbilityType.DefenseUp => DefenseUp,
        AbilityType.OffenseUp => OffenseUp,
        AbilityType.MaintainSatiety => MaintainSatiety,
        AbilityType.SureHitArrow => SureHitArrow,
        AbilityType.DisallowEnemyDivision => DisallowEnemyDivision,
        AbilityType.ThroughArrow => ThroughArrow,
        AbilityType.RandomEffect => RandomEffect,
        _ => "",
    };

    /// <summary>What an item does, for those who think of buying it. Some headgear strengthens bows or wands instead of having abilities.</summary>
    public static string GetEffectText(ItemMaster? itemMaster) => itemMaster switch
    {
        null => "",
        _ when HeadgearPersistentAbility.ArrowOffense(itemMaster) is > 0 and var offense => $"{TermDefinition.Ability.ArrowAttack}(+{offense})",
        _ when HeadgearPersistentAbility.BonusDamage(itemMaster) is > 0 and var damage => $"{TermDefinition.Ability.WandDamage}(+{damage})",
        _ => string.Join('\n', (itemMaster.Abilities ?? []).Select(static ability => Format(ability, isDetail: true)).Where(static text => text.Length > 0)),
    };

    private static string FormatFactor(Ability ability, string term, bool isDetail)
    {
        // Behind an English word, the x would read as its last letter.
        var space = term is [.., var last] && char.IsAsciiLetterLower(last) ? " " : "";
        return isDetail ? string.Create(CultureInfo.InvariantCulture, $"{term}{space}x{ability.Value / 100f:F1}") : term;
    }

    private static string FormatPercent(Ability ability, string invalidity, string resistance, bool isDetail) =>
        ability.Value == 100 ? invalidity : FormatRawPercent(ability, resistance, isDetail);

    private static string FormatRawPercent(Ability ability, string term, bool isDetail) => isDetail ? $"{term}({ability.Value}%)" : term;

    private static string FormatPercentF(Ability ability, string term, bool isDetail) =>
        isDetail ? string.Create(CultureInfo.InvariantCulture, $"{term}({ability.Value / 100f:F1}%)") : term;

    private static string FormatValue(Ability ability, string term, bool isDetail) => isDetail ? $"{term}({ability.Value:+#;-#;})" : term;
}
