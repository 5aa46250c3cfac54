namespace Pelvane.Gloamvale;

public sealed partial class DungeonModel
{
    /// <summary>The gift that waits for a character on a floor; null when there is none, or not any more.</summary>
    public GiftMaster? GetDungeonReward(int characterMasterId, int dungeonMasterId, int floorNumber)
    {
        var master = GetMaster(dungeonMasterId);
        if (master.DungeonRewards?.FirstOrDefault(reward => (reward.FloorNumber ?? master.FloorCount) == floorNumber) is not { } reward)
        {
            return null;
        }

        var gift = reward.GiftMaster
            ?? reward.GiftForEachCharacters?.FirstOrDefault(own => own.CharacterMasterId == characterMasterId)?.GiftMaster
            ?? throw new InvalidOperationException($"The reward on floor {floorNumber} of dungeon {dungeonMasterId} has no gift for character {characterMasterId}.");
        return IsDungeonRewardOpened(gift.Id) ? null : gift;
    }

    public void OpenDungeonReward(int giftMasterId)
    {
        if (IsDungeonRewardOpened(giftMasterId) || Masters.GetGift(giftMasterId) is not { } gift)
        {
            return;
        }

        // What is worn on the head belongs to no bag.
        var isHeadgear = gift.Items.ToLookup(item => item.ItemMaster is { Type: ItemCategoryType.Headgear });
        Parent.SaveOnce(() =>
        {
            Parent.Change(
            [
                SyncDifference.Add(nameof(Repository.OpenedDungeonRewardGiftIds), new Id(giftMasterId)),
                .. isHeadgear[true].Select(item => SyncDifference.Add(nameof(Repository.AcquiredItemIds), new Id(item.ItemMasterId))),
            ]);
            Parent.ItemModel.AddStorehouseItems(isHeadgear[false]);
        });
    }

    /// <summary>Rewards the first clear in time. There is one reward in the whole game.</summary>
    public void OpenTimeAttackReward(int giftMasterId)
    {
        if (IsAchievedTimeAttack || Masters.GetGift(giftMasterId) is not { } gift)
        {
            return;
        }

        Parent.SaveOnce(() =>
        {
            Parent.Change(SyncDifference.Update(nameof(IsAchievedTimeAttack), true));
            Parent.ItemModel.AddStorehouseItems(gift.Items);
        });
    }

    private bool IsDungeonRewardOpened(int giftMasterId) => Repository.OpenedDungeonRewardGiftIds.TryGetItem(new(giftMasterId), out _);
}
