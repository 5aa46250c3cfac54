using GeneratedCommon.Common;
using InGame;
using PvCommon.ComponentModel;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>What the shops for gold and for medals share. Once either has closed, nothing on sale is new any more.</summary>
public abstract class ShopDialogModelBase(ShopModel shopModel, int characterMasterId) : DisposeOnDetachingBindableBase
{
    public ShopModel ShopModel => shopModel;

    /// <summary>Whose bag takes the goods.</summary>
    public int CharacterMasterId => characterMasterId;

    public int Gold => shopModel.Gold.Item;

    public int BaggageCount => shopModel.BaggageItems.Items.Count();

    public int BaggageCapacity => shopModel.GetBaggageCapacity(characterMasterId);

    /// <summary>Whether the bag has room.</summary>
    public bool CanBuy => BaggageCount < BaggageCapacity;

    public bool BuyItem(ShopMasterGold master) => shopModel.BuyItem(master);

    protected ShopContentModel[] CreateGoldShopContentModels(IEnumerable<ShopMaster> entries) =>
        [.. entries.OfType<ShopMasterGold>().OrderBy(static entry => entry.Order).Select(entry => new ShopContentModel(entry, Gold))];

    /// <summary>The champion's helms have entries only so that they can be handed out.</summary>
    protected MedalShopContentModel[] CreateMedalShopContentModels(IEnumerable<ShopMaster> entries) =>
    [
        .. from entry in entries.OfType<ShopMasterMedal>()
           where !DungeonDefine.BraveHeadgearProductMasterIds.Contains(entry.ProductMasterId)
           orderby entry.Order
           select new MedalShopContentModel(entry, shopModel.Medal.Item),
    ];

    /// <summary>Makes the rows.</summary>
    protected abstract void List(IEnumerable<ShopMaster> entries);

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        List(shopModel.SellingItems);
        shopModel.SellingItemChanged.Subscribe(List).AddTo(Disposables);
    }

    protected override void OnLastDetaching()
    {
        base.OnLastDetaching();
        shopModel.UpdateLineup();
    }
}
