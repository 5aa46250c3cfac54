/*
 * Turns achieved counts into unlocked dungeons, expeditions and characters. UpdateUnlockState asks
 * a TryUnlock method about each master, gathers the differences and applies them in one change. It
 * has to run after a new count is stored, as the conditions read the records in the repository. A
 * master without a condition gets no difference here, since the public IsUnlocked already treats
 * such an expedition as open.
 */
using GeneratedCommon.Repository;

namespace Pelvane.Gloamvale;

public sealed partial class ExpeditionModel
{
    /// <summary>Whether an expedition can be chosen.</summary>
    public bool IsUnlocked(int expeditionId) =>
        Masters.GetExpedition(expeditionId) is { UnlockCondition: null } || Repository.ExpeditionRecords.GetItem(new(expeditionId)) is { Unlocked: true };

    /// <summary>Unlocks an expedition whatever its condition.</summary>
    public void UnlockExpedition(int expeditionId) => Parent.Change(Unlock(nameof(Repository.ExpeditionRecords), GetRecord(expeditionId)));

    /// <summary>Unlocks the dungeons, expeditions and characters whose conditions are now met.</summary>
    public void UpdateUnlockState()
    {
        // One pass is enough: conditions look at AchievedCount, which unlocking doesn't touch, so
        // one unlock can't set off another.
        SyncDifferenceItem[] differences =
        [
            .. Masters.Dungeons.Select(TryUnlockDungeon).OfType<SyncDifferenceItem>(),
            .. Masters.Expeditions.Select(TryUnlockExpedition).OfType<SyncDifferenceItem>(),
            .. Masters.Characters.Select(TryUnlockCharacter).OfType<SyncDifferenceItem>(),
        ];
        if (differences.Length > 0)
        {
            Parent.Change(differences);
        }
    }

    /// <summary>
    /// The record itself changes at once, before the difference is applied, so the result must
    /// reach Parent.Change.
    /// </summary>
    private static SyncDifferenceItem Unlock<T>(string property, T record)
        where T : ActionRecord
    {
        record.Unlocked = true;
        return SyncDifference.Update(property, record);
    }

    /// <summary>
    /// Without a record the dungeon is tested on a new one, which is stored only if the condition
    /// is met. With a count of 3, two clears give null, and so does a missing record of the
    /// required dungeon.
    /// </summary>
    private SyncDifferenceItem? TryUnlockDungeon(DungeonMaster master) =>
        IsUnlocked(master.UnlockCondition)
        && (Repository.DungeonRecords.GetItem(new(master.Id)) ?? new ActionRecordDungeon { MasterId = master.Id }) is { Unlocked: false } record
            ? Unlock(nameof(Repository.DungeonRecords), record)
            : null;

    private SyncDifferenceItem? TryUnlockExpedition(ExpeditionMaster master) =>
        IsUnlocked(master.UnlockCondition) && GetRecord(master.Id) is { Unlocked: false } record
            ? Unlock(nameof(Repository.ExpeditionRecords), record)
            : null;

    /// <summary>
    /// Characters have no record with a flag; being in the set of ids is what unlocks them.
    /// </summary>
    private SyncDifferenceItem? TryUnlockCharacter(CharacterMaster master) =>
        IsUnlocked(master.UnlockCondition) && !Repository.UnlockedCharacterIds.TryGetItem(new(master.Id), out _)
            ? SyncDifference.Add(nameof(Repository.UnlockedCharacterIds), new Id(master.Id))
            : null;

    /// <summary>The stored record, or a new one that is locked.</summary>
    private ActionRecordExpedition GetRecord(int expeditionId) =>
        Repository.ExpeditionRecords.GetItem(new(expeditionId)) ?? new ActionRecordExpedition { MasterId = expeditionId };

    /// <summary>Whether there is a condition, and the player has met it.</summary>
    private bool IsUnlocked(UnlockCondition? condition) => condition switch
    {
        UnlockConditionDungeon { DungeonMasterId: var id, Count: var count } => Repository.DungeonRecords.GetItem(new(id))?.AchievedCount >= count,
        UnlockConditionExpedition { ExpeditionMasterId: var id, Count: var count } => Repository.ExpeditionRecords.GetItem(new(id))?.AchievedCount >= count,
        _ => false,
    };
}
