namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>One expedition, before the player decides on it.</summary>
public sealed class ExpeditionDetailDialogModel(MasterRepository masters, ItemModel itemModel, int expeditionMasterId)
{
    private readonly ExpeditionMaster _master = masters.GetExpedition(expeditionMasterId)!;

    public string Name => _master.Name;

    public string Description => _master.Description;

    public int ImageId => _master.ImageId;

    public TimeSpan NecessaryTime => TimeSpan.FromMinutes(_master.Minutes);

    public int RequiredTicketCount => _master.RequiredTicketCount;

    /// <summary>First the headgear that is found only once, then everything else.</summary>
    public RewardItemContentModel[] CreateRewardContentModels() =>
    [
        .. (_master.JustOnceItemLotteryTable?.Rewards ?? []).Select(reward => new RewardItemContentModel(reward, IsOwned(reward))),
        .. _master.Rewards.Order(new ItemLotteryItemComparer()).Select(static reward => new RewardItemContentModel(reward, null)),
    ];

    private bool IsOwned(ItemLotteryItem reward) => itemModel.GetHeadgearItemsForAllCharacters().Any(item => item.Id == reward.ItemMasterId);
}
