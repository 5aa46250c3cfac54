using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>Which dungeons there are for the player, and what the runs in them have to do with the player's progress.</summary>
public sealed partial class DungeonModel : ChildModelBase
{
    /// <inheritdoc cref="GetDungeonItems"/>
    public IEnumerable<DungeonMaster> DungeonItems => GetDungeonItems();

    public IObservable<IInventoryItemChangedArg<ActionRecordDungeon>> UnlockedChanged => Repository.DungeonRecords.Changed;

    public int TotalDungeonPlayTimeSeconds => Repository.TotalDungeonPlayTimeSeconds.Item;

    public int TutorialCharacterMasterId => Masters.DungeonSettingMaster.TutorialCharacterMasterId;

    public bool IsTutorialCleared => FindTutorialDungeonMasterId() is { } id && GetAchievedCount(id) > 0;

    public bool IsOpeningRead => Repository.IsOpeningRead.Item;

    public bool IsEndingRead => Repository.IsEndingRead.Item;

    public bool IsAchievedTimeAttack => Repository.IsAchievedTimeAttack.Item;

    /// <summary>Brings old dungeon records up to date; false when they were.</summary>
    /// <remarks>Before version 1 nobody could continue a lost run, so every clear counts as one without.</remarks>
    public static bool UpdateDungeonRecords(SyncRepository repository, int saveDataVersion)
    {
        if (repository.DataVersion >= saveDataVersion)
        {
            return false;
        }

        foreach (var record in repository.DungeonRecords.Items.Where(record => record.AchievedCount != 0).ToArray())
        {
            record.Sealed = (record.Sealed ?? SealType.None) | SealType.Continue;
            repository.ChangeImmediate(SyncDifference.Update(nameof(repository.DungeonRecords), record));
        }

        repository.SetVersion(saveDataVersion);
        return true;
    }

    /// <summary>The dungeons to choose from, each with its marks brought up to date.</summary>
    public IEnumerable<DungeonMaster> GetDungeonItems()
    {
        foreach (var master in Masters.Dungeons)
        {
            master.Achievement = GetAchievement(master.Id);
            master.IsUnlocked = IsUnlocked(master.Id);
            master.IsNew = master.IsUnlocked && IsNew(master.Id);
            if (IsDisplayable(master))
            {
                yield return master;
            }
        }
    }

    public bool IsUnlocked(int dungeonId) => Masters.GetDungeon(dungeonId) is { UnlockCondition: null } || FindRecord(dungeonId) is { Unlocked: true };

    /// <summary>Whether a dungeon has come since the last run ended.</summary>
    public bool IsNew(int masterId) =>
        Repository.DungeonLineupIds.Items.Any() && !Repository.DungeonLineupIds.TryGetItem(new(masterId), out _);

    public bool IsDisplayable(DungeonMaster master) => !master.IsOneTime || GetAchievedCount(master.Id) < 1;

    public bool IsDiscovered(int masterId) => FindRecord(masterId) is not null;

    /// <summary>The deepest floor that the player has completed; 0 when there is none.</summary>
    public int GetCompletedFloorNumber(int id) => FindRecord(id)?.CompletedFloorNumber ?? 0;

    public int GetAchievedCount(int id) => FindRecord(id)?.AchievedCount ?? 0;

    public int GetTotalPlayCount(int id) => FindRecord(id)?.TotalPlayCount ?? 0;

    public bool IsAchieved(DungeonAchievementType type, ActionRecordDungeon? record) => record is not null && type switch
    {
        DungeonAchievementType.Clear => record.AchievedCount > 0,
        DungeonAchievementType.SpecialClear => record.SpecialAchievedCount > 0,
        DungeonAchievementType.SpecialClearFromCheckpoint => record.SpecialAchievedCountFromCheckpoint > 0,
        DungeonAchievementType.TargetTimeCleared => IsAchievedTimeAttack,
        _ => false,
    };

    /// <summary>What can be achieved in a dungeon, and whether the player has.</summary>
    public Dictionary<DungeonAchievementType, bool> GetAchievement(int dungeonMasterId)
    {
        var record = FindRecord(dungeonMasterId);
        return GetAchievementTypes(GetMaster(dungeonMasterId)).ToDictionary(type => type, type => IsAchieved(type, record));
    }

    /// <summary>What the player has done without when clearing a dungeon; null where that doesn't count.</summary>
    public SealType? GetSealed(DungeonMaster dungeonMaster) =>
        IsRanked(dungeonMaster) ? FindRecord(dungeonMaster.Id)?.Sealed ?? SealType.None : null;

    public int? FindTutorialDungeonMasterId() => Masters.Dungeons.FirstOrDefault(master => master.IsTutorial)?.Id;

    public bool IsPlayEnding(int dungeonMasterId) => GetMaster(dungeonMasterId).IsPlayEnding is true;

    /// <summary>Whether the player has come far enough to start from the checkpoint.</summary>
    public bool TryStartFromCheckpoint(int dungeonMasterId, out Checkpoint? checkpoint)
    {
        checkpoint = GetMaster(dungeonMasterId).Checkpoint;
        return GetCompletedFloorNumber(dungeonMasterId) is not 0 and var completed && completed + 1 >= checkpoint?.FloorNumber;
    }

    public void UnlockDungeon(int dungeonId)
    {
        var record = FindRecord(dungeonId) ?? CreateRecord(dungeonId);
        record.Unlocked = true;
        Parent.Change(SyncDifference.Update(nameof(Repository.DungeonRecords), record));
    }

    public void SetOpeningRead() => Parent.Change(SyncDifference.Update(nameof(IsOpeningRead), true));

    public void SetEndingRead() => Parent.Change(SyncDifference.Update(nameof(IsEndingRead), true));

    private static ActionRecordDungeon CreateRecord(int dungeonId) => new() { MasterId = dungeonId, Unlocked = true };

    /// <summary>Whether results of a dungeon compete with each other.</summary>
    private static bool IsRanked(DungeonMaster master) => master.IsNormal || master.IsTimeAttack || master.IsBossRush;

    private static IEnumerable<DungeonAchievementType> GetAchievementTypes(DungeonMaster master)
    {
        yield return DungeonAchievementType.Clear;
        if (master.IsNormal)
        {
            yield return DungeonAchievementType.SpecialClear;
            if (master.Checkpoint is not null)
            {
                yield return DungeonAchievementType.SpecialClearFromCheckpoint;
            }
        }
        else if (master.IsTimeAttack)
        {
            yield return DungeonAchievementType.TargetTimeCleared;
        }
    }

    private ActionRecordDungeon? FindRecord(int dungeonId) => Repository.DungeonRecords.GetItem(new(dungeonId));

    private DungeonMaster GetMaster(int dungeonId) =>
        Masters.GetDungeon(dungeonId) ?? throw new InvalidOperationException($"There is no dungeon {dungeonId} in the table of dungeons.");
}
