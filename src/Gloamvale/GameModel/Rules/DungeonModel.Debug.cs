namespace Pelvane.Gloamvale;

/// <content>What only the development menu does.</content>
public sealed partial class DungeonModel
{
    /// <summary>Makes the title lead to the opening and the tutorial again.</summary>
    public void DebugOpeningRedisplay()
    {
        if (FindTutorialDungeonMasterId() is { } id)
        {
            var unread = SyncDifference.Update(nameof(IsOpeningRead), false);
            Parent.Change(FindRecord(id) is { } record ? [unread, SyncDifference.Remove(nameof(Repository.DungeonRecords), record)] : [unread]);
        }
    }

    public void DebugEndingUnread() => Parent.Change(SyncDifference.Update(nameof(IsEndingRead), false));

    public void DebugResetAchievedTimeAttack() => Parent.Change(SyncDifference.Update(nameof(IsAchievedTimeAttack), false));

    /// <summary>Counts one more clear of every dungeon.</summary>
    public void DebugUnlockAllDungeon() => Parent.SaveOnce(() =>
    {
        foreach (var master in Masters.Dungeons)
        {
            var record = FindRecord(master.Id) ?? CreateRecord(master.Id);
            record.AchievedCount++;
            record.TotalPlayCount++;
            record.Sealed = SealType.None;
            record.CompletedFloorNumber = master.FloorCount;
            Parent.Change(SyncDifference.Update(nameof(Repository.DungeonRecords), record));
        }
    });

    public void DebugUnopenedDungeonRewards() =>
        Parent.Change(SyncDifference.RemoveEach(nameof(Repository.OpenedDungeonRewardGiftIds), Repository.OpenedDungeonRewardGiftIds.Items));
}
