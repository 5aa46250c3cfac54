using GeneratedCommon.Repository;

namespace Pelvane.Gloamvale;

public sealed partial class ExpeditionModel
{
    /// <summary>Whether an expedition can be chosen.</summary>
    public bool IsUnlocked(int expeditionId) =>
        Masters.GetExpedition(expeditionId) is { UnlockCondition: null } || Repository.ExpeditionRecords.GetItem(new(expeditionId)) is { Unlocked: true };

    /// <summary>Unlocks an expedition whatever its condition.</summary>
    public void UnlockExpedition(int expeditionId) => Parent.Change(SyncDifference.Update(
        nameof(Repository.ExpeditionRecords),
        Unlock(Repository.ExpeditionRecords.GetItem(new(expeditionId)) ?? new ActionRecordExpedition { MasterId = expeditionId })));

    /// <summary>Unlocks the dungeons, expeditions and characters whose conditions are now met.</summary>
    public void UpdateUnlockState()
    {
        SyncDifferenceItem[] differences =
        [
            .. from dungeon in Masters.Dungeons
               where IsMet(dungeon.UnlockCondition)
               let record = Repository.DungeonRecords.GetItem(new(dungeon.Id)) ?? new ActionRecordDungeon { MasterId = dungeon.Id }
               where !record.Unlocked
               select SyncDifference.Update(nameof(Repository.DungeonRecords), Unlock(record)),
            .. from expedition in Masters.Expeditions
               where IsMet(expedition.UnlockCondition)
               let record = Repository.ExpeditionRecords.GetItem(new(expedition.Id)) ?? new ActionRecordExpedition { MasterId = expedition.Id }
               where !record.Unlocked
               select SyncDifference.Update(nameof(Repository.ExpeditionRecords), Unlock(record)),
            .. from character in Masters.Characters
               where IsMet(character.UnlockCondition) && !Repository.UnlockedCharacterIds.TryGetItem(new(character.Id), out _)
               select SyncDifference.Add(nameof(Repository.UnlockedCharacterIds), new Id(character.Id)),
        ];
        if (differences.Length > 0)
        {
            Parent.Change(differences);
        }
    }

    private static T Unlock<T>(T record)
        where T : ActionRecord
    {
        record.Unlocked = true;
        return record;
    }

    /// <summary>Whether there is a condition, and the player has met it.</summary>
    private bool IsMet(UnlockCondition? condition) => condition switch
    {
        UnlockConditionDungeon { DungeonMasterId: var id, Count: var count } => Repository.DungeonRecords.GetItem(new(id))?.AchievedCount >= count,
        UnlockConditionExpedition { ExpeditionMasterId: var id, Count: var count } => Repository.ExpeditionRecords.GetItem(new(id))?.AchievedCount >= count,
        _ => false,
    };
}
