/*
 * Holds the table that ties a status to its name, mark, guard and the statuses it cancels; Find
 * looks up a row by its type. Name is a function, so the text is read at each call and not when
 * the table is built. StatusExtensions turns a missing name into an empty text and a missing mark
 * into a null path. Cancels joins several statuses with | and is written for one direction, so two
 * that exclude each other name each other, as Blindness and Eyewash do. The three sleeps share
 * name and mark, and each cancels the other two.
 */
using static Pelvane.Gloamvale.TermDefinition;

namespace InGame;

/// <summary>What a status is to the player and to the rules. A new status is a new row here.</summary>
internal sealed record StatusInfo(StatusType Type)
{
    /// <summary>None if nobody should notice the status.</summary>
    public Func<string>? Name { get; private init; }

    /// <summary>The picture over a character's head.</summary>
    public string? Mark { get; private init; }

    /// <summary>The ability that resists it.</summary>
    public AbilityType? Guard { get; private init; }

    /// <summary>
    /// False unless a row sets it, so a new harmful status must say so itself. It cannot be derived
    /// from Guard: LightSleep, Sleep and Awakening are harmful but have no guard, while DoubleSpeed
    /// and EnemyCaptureSuccessRateUp have one and are not harmful. In the table the harmful rows
    /// stand together at the top, from Blindness to Shadowbind. The place of a new row among them
    /// matters, because it sets the turn in which a cure reaches it: Blindness goes before
    /// Confusion, and TimeBomb after the sleeps.
    /// </summary>
    public bool IsHarmful { get; private init; }

    /// <summary>The statuses that give way to it.</summary>
    public StatusType Cancels { get; private init; }

    /// <summary>Cures take the harmful ones away in this order.</summary>
    public static IReadOnlyList<StatusInfo> All { get; } =
    [
        new(StatusType.Blindness) { Name = () => DungeonPage.StatusType_Blindness, Mark = "blindness", Guard = AbilityType.NoEffectStatusBlindness, IsHarmful = true, Cancels = StatusType.Eyewash },
        new(StatusType.Confusion) { Name = () => DungeonPage.StatusType_Confusion, Mark = "confusion", Guard = AbilityType.NoEffectStatusConfusion, IsHarmful = true },
        new(StatusType.HalfSpeed) { Name = () => DungeonPage.StatusType_HalfSpeed, Mark = "slow", Guard = AbilityType.NoEffectStatusHalfSpeed, IsHarmful = true, Cancels = StatusType.DoubleSpeed },
        new(StatusType.Seal) { Name = () => DungeonPage.StatusType_Seal, Mark = "seal", Guard = AbilityType.NoEffectStatusSeal, IsHarmful = true },
        new(StatusType.PersistentPoison) { Name = () => DungeonPage.StatusType_PersistentPoison, Mark = "poison", Guard = AbilityType.NoEffectPoison, IsHarmful = true },
        new(StatusType.LightSleep) { Name = () => DungeonPage.StatusType_DeepSleep, Mark = "sleep", IsHarmful = true, Cancels = StatusType.DeepSleep | StatusType.Sleep },
        new(StatusType.Sleep) { Name = () => DungeonPage.StatusType_DeepSleep, Mark = "sleep", IsHarmful = true, Cancels = StatusType.LightSleep | StatusType.DeepSleep },
        new(StatusType.DeepSleep) { Name = () => DungeonPage.StatusType_DeepSleep, Mark = "sleep", Guard = AbilityType.NoEffectStatusDeepSleep, IsHarmful = true, Cancels = StatusType.LightSleep | StatusType.Sleep },
        new(StatusType.TimeBomb) { Name = () => DungeonPage.StatusType_TimeBomb, Mark = "destruct", Guard = AbilityType.NoEffectStatusTimeBomb, IsHarmful = true },
        new(StatusType.Awakening) { Name = () => DungeonPage.StatusType_Awakening, Mark = "awakening", IsHarmful = true },
        new(StatusType.Shadowbind) { Name = () => DungeonPage.StatusType_Shadowbind, Mark = "shadowbind", Guard = AbilityType.NoEffectStatusShadowbind, IsHarmful = true },
        new(StatusType.Eyewash) { Name = () => DungeonPage.StatusType_Eyewash, Mark = "eyewash", Cancels = StatusType.Blindness },
        new(StatusType.OffenseUp) { Name = () => DungeonPage.StatusType_OffenseUp },
        new(StatusType.DefenseUp) { Name = () => DungeonPage.StatusType_DefenseUp },
        new(StatusType.DoubleSpeed) { Name = () => DungeonPage.StatusType_DoubleSpeed, Mark = "fast", Guard = AbilityType.NoEffectStatusDoubleSpeed, Cancels = StatusType.HalfSpeed },
        new(StatusType.Invincible) { Name = () => DungeonPage.StatusType_Invincible, Mark = "invincible" },
        new(StatusType.Stealth) { Name = () => DungeonPage.StatusType_Stealth },
        new(StatusType.PromiseCrystalDrop) { Mark = "crystal" },
        new(StatusType.DirectAttackReflection) { Name = () => DungeonPage.StatusType_DirectAttackReflection, Mark = "reflection" },
        new(StatusType.Adversity) { Name = () => DungeonPage.StatusType_Adversity, Mark = "adversity" },
        new(StatusType.EnemyCaptureSuccessRateUp) { Name = () => DungeonPage.StatusType_EnemyCaptureSuccessRateUp, Mark = "capture_rate_up", Guard = AbilityType.NoEffectEnemyCaptureSuccessRateUp },
        new(StatusType.EnemyCaptureSuccessPromise) { Name = () => DungeonPage.StatusType_EnemyCaptureSuccessRateUp, Mark = "capture_rate_up" },
    ];

    /// <summary>Null for a status that only the rules know, and for several at once.</summary>
    public static StatusInfo? Find(StatusType type) => All.FirstOrDefault(info => info.Type == type);
}
