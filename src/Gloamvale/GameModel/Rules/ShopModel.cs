using PvCommon;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>What the shops at home sell, and what is new there.</summary>
public sealed partial class ShopModel : ChildModelBase
{
    private readonly LastingSubject<ShopMaster[]> _sellingItemChanged = new();

    public INotifyItemChangedInventory<Item> BaggageItems => Repository.BaggageItems;

    public INotifyItemChangedItem<int> Gold => Repository.Gold;

    public INotifyItemChangedItem<int> Medal => Parent.ItemModel.Medal;

    /// <summary>What is on sale, whenever that may have changed.</summary>
    public IObservable<ShopMaster[]> SellingItemChanged => _sellingItemChanged;

    public IEnumerable<ShopMaster> SellingItems => GetSellingItems();

    public int GetBaggageCapacity(int characterMasterId) => Parent.CharacterModel.GetBaggageCapacity(characterMasterId);

    /// <summary>What is on sale, with the entries marked that are new.</summary>
    public IEnumerable<ShopMaster> GetSellingItems()
    {
        foreach (var master in Masters.Shops)
        {
            master.IsNew = IsNew(master);
            if (master is ShopMasterMedal or ShopMasterGold && IsUnlocked((master as ShopMasterGold)?.UnlockCondition) && IsAvailablePurchase(master))
            {
                yield return master;
            }
        }
    }

    public bool IsUnlocked(UnlockConditionDungeon? condition) =>
        condition is null || Repository.DungeonRecords.GetItem(new(condition.DungeonMasterId))?.AchievedCount >= condition.Count;

    /// <summary>Whether an entry isn't sold out.</summary>
    public bool IsAvailablePurchase(ShopMaster master) => master switch
    {
        ShopMasterGold { SellingType: SellingType.Anytime } => true,
        ShopMasterMedal medal when Parent.ItemModel.GetHeadgearItemsForAllCharacters().Any(item => item.Id == medal.Item.ItemMasterId) => false,
        _ => !Repository.PurchasedShopMasterIds.TryGetItem(new(master.Id), out _),
    };

    /// <summary>Whether an entry has come since the player last left the shop.</summary>
    public bool IsNew(ShopMaster master) =>
        Repository.ShopLineupIds.Items.Any() && !Repository.ShopLineupIds.TryGetItem(new(master.Id), out _);

    /// <summary>Whether somebody whom the player can play could wear it.</summary>
    public bool CanEquipShopItem(ShopMaster master) =>
        master.GetRewardItems().FirstOrDefault() is { } item
        && Parent.ItemModel.TryGetCharacterMaster(item.ItemMasterId, out var character)
        && Parent.CharacterModel.IsUnlocked(character.Id);

    /// <summary>Remembers what is on sale, so that later entries are new.</summary>
    public void UpdateLineup()
    {
        Parent.Change(SyncDifference.Reset(nameof(Repository.ShopLineupIds), GetSellingItems().Select(master => new Id(master.Id))));
        PublishSellingItems();
    }

    /// <summary>Sells an item for gold and puts it into the bag.</summary>
    /// <returns>False when the entry is sold out or there is too little gold.</returns>
    public bool BuyItem(ShopMasterGold master) => Parent.SaveOnce(() =>
    {
        if (!IsAvailablePurchase(master) || !Parent.ProductModel.PurchaseWithGold(master.SellingPrice))
        {
            return false;
        }

        AddPurchasedShopMasterId(master.Id);
        Parent.ItemModel.AddBaggageItem([new(Parent.ItemModel.GetMaxItemId() + 1, master.Item.ItemMasterId, master.Item.Value, null, isCursed: false)]);
        return true;
    });

    public void AddPurchasedShopMasterId(int shopMasterId)
    {
        if (!Repository.PurchasedShopMasterIds.TryGetItem(new(shopMasterId), out _))
        {
            Parent.Change(SyncDifference.Add(nameof(Repository.PurchasedShopMasterIds), new Id(shopMasterId)));
        }

        PublishSellingItems();
    }

    private void PublishSellingItems() => _sellingItemChanged.OnNext([.. GetSellingItems()]);
}
