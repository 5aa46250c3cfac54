/*
 * Stores read tips as records in the repository, written through Parent.Change and searched by
 * dungeon and tip together.
 */
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>Remembers which tips the player has read.</summary>
public sealed class ReadTipsModel : ChildModelBase
{
    public void SetTipsAsRead(int dungeonId, int tipsId)
    {
        // One above the highest id: 0 and 4 give 5, an empty list gives 0.
        var nextId = Repository.ReadTips.Items.Select(read => read.Id + 1).DefaultIfEmpty().Max();
        Parent.Change(SyncDifference.Add(nameof(Repository.ReadTips), new ReadTips(nextId, dungeonId, tipsId)));
    }

    /// <summary>
    /// A tip read in one dungeon stays unread in another.
    /// </summary>
    public bool IsRead(int dungeonId, int tipsId) => Repository.ReadTips.Items.Any(read => read.DungeonId == dungeonId && read.TipsId == tipsId);

    public bool IsUnread(int dungeonId, int tipsId) => !IsRead(dungeonId, tipsId);

    public void ClearReadTips() => Parent.Change(SyncDifference.Reset<ReadTips>(nameof(Repository.ReadTips), []));
}
