using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>What the village hands out, asks and tells.</summary>
public sealed class HomeModel : ChildModelBase
{
    private DramaMasterIdRandomChooser? _hints;
    private DramaMasterIdRandomChooser? _giftsFromFairy;
    private DramaMasterIdRandomChooser? _rancherTalks;

    /// <summary>The gifts that the player can still open once.</summary>
    public IEnumerable<GiftMaster> OneTimeGifts => (Masters.GiftSettingMaster.StartingGiftMaster ?? [])
        .OfType<GiftMaster>()
        .Where(gift => !IsOneTimeGiftOpened(gift.Id) && Parent.TimeService.Clock.GetUtcNow() < gift.ExpiredDate);

    public INotifyItemChangedItem<bool?> IsAcquiredTrophy => Repository.IsAcquiredTrophy;

    /// <summary>Whether the next run gives more experience.</summary>
    public INotifyItemChangedItem<bool?> IsBoosting => Repository.IsBoosting;

    public void OpenOneTimeGift(int giftMasterId)
    {
        if (!IsOneTimeGiftOpened(giftMasterId) && Masters.GetGift(giftMasterId) is { } gift)
        {
            Parent.SaveOnce(() =>
            {
                Parent.Change(SyncDifference.Add(nameof(Repository.OpenedOneTimeGiftIds), new Id(giftMasterId)));
                Parent.ItemModel.AddStorehouseItems(gift.Items);
            });
        }
    }

    /// <summary>Whether there is a gift today, and the time to open it with.</summary>
    public bool TryGetDailyGift(out GiftMaster? giftMaster, out DateTimeOffset dateTime)
    {
        giftMaster = Masters.GiftSettingMaster.DailyGiftMaster;
        dateTime = giftMaster is null ? default : Parent.TimeService.Now;
        return giftMaster is not null && IsDailyGiftDue(dateTime);
    }

    /// <summary>Gives nothing when that day's gift, or a later one, was opened already.</summary>
    public void OpenDailyGift(DateTimeOffset dateTime)
    {
        if (Masters.GiftSettingMaster.DailyGiftMaster is { } gift && IsDailyGiftDue(dateTime))
        {
            Parent.SaveOnce(() =>
            {
                Parent.Change(SyncDifference.Update(nameof(Repository.OpenedDailyGiftDateTime), dateTime));
                Parent.ItemModel.AddStorehouseItems(gift.Items);
            });
        }
    }

    /// <summary>Whether to ask for a review: once, after the first clear of a certain dungeon.</summary>
    public bool IsShowReviewRequest(DungeonMaster dungeonMaster) =>
        Repository.IsReviewed.Item is not true
        && dungeonMaster.IsReviewRequest is true
        && Parent.DungeonModel.GetAchievedCount(dungeonMaster.Id) == 1;

    public void SetReviewed() => Parent.Change(SyncDifference.Update<bool?>(nameof(Repository.IsReviewed), true));

    /// <summary>Whether the story has ended, and with it the long evening.</summary>
    public bool IsDay => Masters.Dungeons.Any(master => master.CanAcquireTrophy is true && Parent.DungeonModel.GetAchievedCount(master.Id) > 0);

    public bool CanAcquireTrophy() => IsAcquiredTrophy.Item is not true && IsDay;

    public void SetAcquireTrophy() => Parent.Change(SyncDifference.Update<bool?>(nameof(IsAcquiredTrophy), true));

    public void SetBoost(bool value) => Parent.Change(SyncDifference.Update<bool?>(nameof(IsBoosting), value));

    /// <summary>The entries of the options; a story scene can be seen again once it has been seen.</summary>
    public IEnumerable<OptionMenu> GetOptionMenuItems() => (Masters.OptionMenuSettingMaster.Items ?? []).Where(item => item switch
    {
        OptionMenuReserved1 or OptionMenuReserved11 => false,
        OptionMenuOpening => Parent.DungeonModel.IsOpeningRead,
        OptionMenuEnding => Parent.DungeonModel.IsEndingRead,
        _ => true,
    });

    public int? NextHintDramaId() => (_hints ??= CreateChooser(DramaCategory.Hint)).Next();

    public int? NextGiftFromFairyDramaId() => (_giftsFromFairy ??= CreateChooser(DramaCategory.GiftFromFairy)).Next();

    public int? NextRancherDramaId() => (_rancherTalks ??= CreateChooser(DramaCategory.Rancher)).Next();

    public void DebugUnopenedAllGifts() => Parent.Change(
    [
        .. SyncDifference.RemoveEach(nameof(Repository.OpenedOneTimeGiftIds), Repository.OpenedOneTimeGiftIds.Items),
        SyncDifference.Update(nameof(Repository.OpenedDailyGiftDateTime), default(DateTimeOffset)),
    ]);

    public void DebugResetIsAcquiredTrophy() => Parent.Change(SyncDifference.Update<bool?>(nameof(IsAcquiredTrophy), false));

    /// <summary>Whether a new day has begun for the player since the last one was opened. One opened after tomorrow comes from a clock that was wrong.</summary>
    internal bool IsDailyGiftDue(DateTimeOffset now) =>
        (now.LocalDateTime.Date - Repository.OpenedDailyGiftDateTime.Item.LocalDateTime.Date).Days is > 0 or < -1;

    private bool IsOneTimeGiftOpened(int giftMasterId) => Repository.OpenedOneTimeGiftIds.TryGetItem(new(giftMasterId), out _);

    private DramaMasterIdRandomChooser CreateChooser(DramaCategory category) => new(Masters.GetDrama((int)category));
}
