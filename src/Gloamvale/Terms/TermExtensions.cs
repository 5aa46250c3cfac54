using System.Globalization;
using PvCommon;
using PvCommon.Common;

namespace Pelvane.Gloamvale;

/// <summary>Writes times, counts and conditions as the player's language does.</summary>
public static class TermExtensions
{
    public static string Format(this DateTime dateTime) => dateTime.ToString("yyyy/M/d HH:mm", CultureInfo.InvariantCulture);

    public static string Format(this DateTimeOffset dateTimeOffset) => dateTimeOffset.LocalDateTime.Format();

    public static string FormatShortened(this DateTime dateTime) => dateTime.ToString("M/d HH:mm", CultureInfo.InvariantCulture);

    public static string FormatShortened(this DateTimeOffset dateTimeOffset) => dateTimeOffset.LocalDateTime.FormatShortened();

    /// <summary>Whole seconds since 1970; before that, too, a fraction is dropped.</summary>
    public static long ToUnixTime(this DateTimeOffset dateTimeOffset) => (dateTimeOffset - DateTimeOffset.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    /// <summary>How long ago something was.</summary>
    public static string FormatPast(this TimeSpan timeSpan) => timeSpan.Duration() switch
    {
        { Days: > 0 and var days } => Fill(TermDefinition.Common.Past_DaysFormat, days),
        { Hours: > 0 and var hours } => Fill(TermDefinition.Common.Past_HoursFormat, hours),
        { Minutes: > 0 and var minutes } => Fill(TermDefinition.Common.Past_MinutesFormat, minutes),
        { Seconds: var seconds } => Fill(TermDefinition.Common.Past_SecondsFormat, seconds),
    };

    /// <summary>As a clock shows it. Hours go on counting beyond a day.</summary>
    public static string FormatDigital(this TimeSpan timeSpan)
    {
        var hours = (int)timeSpan.TotalHours;
        return hours < 1
            ? Fill(TermDefinition.Common.MinutesTimeSpanFormat, timeSpan.Minutes, timeSpan.Seconds)
            : Fill(TermDefinition.Common.HoursTimeSpanFormat, hours, timeSpan.Minutes, timeSpan.Seconds);
    }

    /// <summary>As a clock shows it, with whole days before it.</summary>
    public static string Format(this TimeSpan timeSpan) => timeSpan.Days < 1
        ? timeSpan.FormatDigital()
        : Fill(TermDefinition.Common.DaysTimeSpanFormat, timeSpan.Days, timeSpan.Hours, timeSpan.Minutes, timeSpan.Seconds);

    public static string FormatGold(long amount) => $"{amount.ToSeparateString()}G";

    public static string Format(this Fraction<int> fraction) => FormatFraction(fraction.Top, fraction.Bottom);

    public static string FormatFraction(int top, int bottom) => $"{top.ToSeparateString()}/{bottom.ToSeparateString()}";

    public static string Format(this UnlockCondition unlockCondition) => unlockCondition switch
    {
        UnlockConditionDungeon { DungeonMaster: { } dungeon } condition =>
            Fill(TermDefinition.Common.UnlockConditionDungeonFormat, dungeon.DungeonName, condition.Count),
        UnlockConditionExpedition { ExpeditionMaster: { } expedition } condition =>
            Fill(TermDefinition.Common.UnlockConditionExpeditionFormat, expedition.Name, condition.Count),
        _ => "",
    };

    /// <summary>The text that says how much a place holds.</summary>
    public static string FormatItemCountFormat(ItemStorageType type) => type switch
    {
        ItemStorageType.Storehouse => TermDefinition.HomeItemSelectionDialog.StorageCountOfStorehouse,
        ItemStorageType.Baggage => TermDefinition.HomeItemSelectionDialog.StorageCountOfBaggage,
        _ => "",
    };

    public static string Format(this EnemyType enemyType) => enemyType switch
    {
        EnemyType.Beast => TermDefinition.EnemyType.Beast,
        EnemyType.Inorganic => TermDefinition.EnemyType.Inorganic,
        EnemyType.DemiHuman => TermDefinition.EnemyType.DemiHuman,
        EnemyType.Dragon => TermDefinition.EnemyType.Dragon,
        EnemyType.Slime => TermDefinition.EnemyType.Slime,
        EnemyType.Plant => TermDefinition.EnemyType.Plant,
        EnemyType.Devil => TermDefinition.EnemyType.Devil,
        _ => "",
    };

    /// <summary>Says in a text whether something is on.</summary>
    public static string Format(this bool value, string format) => Fill(format, value ? TermDefinition.Common.On : TermDefinition.Common.Off);

    /// <summary>What the player did in a dungeon.</summary>
    public static string Format(this DungeonAchievementType type, DungeonType dungeonType) => (type, dungeonType) switch
    {
        (DungeonAchievementType.Clear, _) => TermDefinition.DungeonAchievementType.Clear,
        (DungeonAchievementType.SpecialClear, DungeonType.TimeAttack) => TermDefinition.DungeonAchievementType.OfficialTime,
        (DungeonAchievementType.SpecialClear, _) => TermDefinition.DungeonDetailDialog.SpecialClearCountLabel,
        (DungeonAchievementType.SpecialClearFromCheckpoint, DungeonType.TimeAttack) => TermDefinition.DungeonAchievementType.ChampionsHelm,
        (DungeonAchievementType.SpecialClearFromCheckpoint, _) => TermDefinition.DungeonDetailDialog.SpecialClearFromCheckpointCountLabel,
        (DungeonAchievementType.TargetTimeCleared, _) => TermDefinition.DungeonDetailDialog.TargetTimeClearedCountLabel,
        _ => "",
    };

    /// <summary>A value now and with another item, in the colour of better or worse.</summary>
    public static string FormatComparisonText(string name, int? currentValue, int newValue, bool isUnidentified)
    {
        var current = currentValue ?? 0;
        var color = newValue > current ? ColorConstants.PositiveColor : newValue < current ? ColorConstants.NegativeColor : "white";
        return $"{name}  {current}  →  {$"{newValue}{(isUnidentified ? "±?" : "")}".ToRichText(color)}";
    }

    private static string Fill(string format, params ReadOnlySpan<object?> values) => string.Format(CultureInfo.InvariantCulture, format, values);
}
