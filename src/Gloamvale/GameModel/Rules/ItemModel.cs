using GeneratedCommon;
using PvCommon;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>What the player owns outside a run: a bag for the next one, a storehouse, gold and medals.</summary>
public sealed partial class ItemModel : ChildModelBase
{
    public const int MaximumGoldValue = 999_999_999;

    private readonly LastingSubject<bool> _canAcquisitionBreadChanged = new();

    public INotifyItemChangedInventory<Item> BaggageItems => Repository.BaggageItems;

    public INotifyItemChangedInventory<Item> StorehouseItems => Repository.StorehouseItems;

    public INotifyItemChangedItem<int> Gold => Repository.Gold;

    public INotifyItemChangedItem<int> Medal => field ??= new SimpleItemHolder<int>(
        () => Repository.Medal.Item ?? 0,
        Repository.Medal.Changed.Select(_ => (Null?)null));

    public int StorehouseCapacity => Masters.StorehouseSettingMaster.DefaultStorehouseCapacity + AdditionalStorehouseCapacity;

    /// <summary>Less than none when rewards have overfilled it.</summary>
    public int StorehouseFreeSpace => StorehouseCapacity - StorehouseItems.Items.Count();

    public int AdditionalStorehouseCapacity => BoughtExtensions.Count() * Masters.StorehouseSettingMaster.ExtendStorehouseCapacity;

    /// <summary>The next extension to buy, if there is one left.</summary>
    public ProductMaster? ExtendStorehouseCapacityProductMaster =>
        Extensions.Except(BoughtExtensions).Select(id => Masters.GetProduct(id)).FirstOrDefault();

    public bool CanExtendStorehouse => BoughtExtensions.Count() < Extensions.Length;

    /// <summary>Whether the free bread was taken since the last run.</summary>
    public bool IsAcquiredBread => Repository.IsAcquiredBread.Item;

    /// <summary>Whether there is free bread for the player, who mustn't own any.</summary>
    public bool CanAcquisitionBread =>
        !IsAcquiredBread
        && Masters.DungeonSettingMaster.BreadItemMaster is { } bread
        && !BaggageItems.Items.Concat(StorehouseItems.Items).Any(item => item.ItemMasterId == bread.Id);

    /// <summary>The present answer first, then a new one whenever it may have changed.</summary>
    public IObservable<bool> CanAcquisitionBreadChanged => _canAcquisitionBreadChanged.StartWithCurrent(() => CanAcquisitionBread);

    private int[] Extensions => Masters.StorehouseSettingMaster.ExtendStorehouseCapacityProductMasterIds ?? [];

    private IEnumerable<int> BoughtExtensions => Repository.PurchasedExtendStorehouseCapacityProductMasterIds.Items.Select(id => id.Value);

    /// <summary>The highest id in use, also by items that the tables don't know; new ones get the following ids.</summary>
    public int GetMaxItemId()
    {
        var all = Repository.ToSyncResult();
        return all.BaggageItems!.Concat(all.StorehouseItems!).Select(item => item.Id).DefaultIfEmpty().Max();
    }

    public bool IsBaggageFull(int characterMasterId) => BaggageItems.Items.Count() >= Parent.CharacterModel.GetBaggageCapacity(characterMasterId);

    /// <summary>Adds gold, or takes some away.</summary>
    public void AddGold(int addGold) =>
        Parent.Change(SyncDifference.Update(nameof(Gold), (int)Math.Clamp((long)Gold.Item + addGold, 0, MaximumGoldValue)));

    /// <summary>Adds medals, or takes some away.</summary>
    public void AddMedal(int addMedal) =>
        Parent.Change(SyncDifference.Update<int?>(nameof(Medal), (int)Math.Clamp((long)Medal.Item + addMedal, 0, Masters.ShopSettingMaster.TotalMedalUpperLimit)));

    public bool IsStorehouseExtendedBy(int productMasterId) => BoughtExtensions.Contains(productMasterId);

    public void ExtendStorehouseCapacity(int productMasterId)
    {
        if (!IsStorehouseExtendedBy(productMasterId))
        {
            Parent.Change(SyncDifference.Add(nameof(Repository.PurchasedExtendStorehouseCapacityProductMasterIds), new Id(productMasterId)));
        }
    }

    public void ResetBaggageItem(IEnumerable<Item> items) => ResetItems(nameof(BaggageItems), items);

    public void ResetStorehouseItem(IEnumerable<Item> items) => ResetItems(nameof(StorehouseItems), items);

    public void AddBaggageItem(IEnumerable<Item> items) => ResetBaggageItem(BaggageItems.Items.Concat(items));

    public void AddStorehouseItem(IEnumerable<Item> items) => ResetStorehouseItem(StorehouseItems.Items.Concat(items));

    /// <summary>Gives rewards, whether or not the storehouse has room for them.</summary>
    public void AddStorehouseItems(IEnumerable<RewardItem> rewards) => Parent.SaveOnce(() =>
    {
        var all = rewards.ToLookup(reward => Masters.GetItem(reward.ItemMasterId)?.Type switch
        {
            ItemCategoryType.Gold => ItemCategoryType.Gold,
            ItemCategoryType.ExpeditionTicket => ItemCategoryType.ExpeditionTicket,
            ItemCategoryType.Medal => ItemCategoryType.Medal,
            _ => default,
        });
        var nextId = GetMaxItemId() + 1;
        AddStorehouseItem([.. all[default].Select(reward => new Item(nextId++, reward.ItemMasterId, reward.Value, null, isCursed: false))]);
        Give(ItemCategoryType.Gold, AddGold);
        Give(ItemCategoryType.ExpeditionTicket, tickets => Parent.ExpeditionModel.AddExpeditionTicket(tickets, null));
        Give(ItemCategoryType.Medal, AddMedal);

        void Give(ItemCategoryType type, Action<int> give)
        {
            if (all[type].Sum(reward => reward.Value) is > 0 and var amount)
            {
                give(amount);
            }
        }
    });

    /// <summary>Puts the free bread into the bag.</summary>
    /// <returns>Whether it was still to be had, and there was room for it.</returns>
    public bool AddBread(int characterMasterId)
    {
        if (IsAcquiredBread || IsBaggageFull(characterMasterId) || Masters.DungeonSettingMaster.BreadItemMaster is not { } bread)
        {
            return false;
        }

        Parent.Change(
        [
            SyncDifference.Update(nameof(IsAcquiredBread), true),
            SyncDifference.Add(nameof(BaggageItems), new Item(GetMaxItemId() + 1, bread.Id, 0, null, isCursed: false).With(Masters)),
            .. Parent.GalleryModel.GetAcquisitionDifferences([bread.Id]),
        ]);
        return true;
    }

    protected override void Initialize() => LastingStream
        .Merge<object>(Repository.IsAcquiredBread.Changed, BaggageItems.Changed, StorehouseItems.Changed)
        .Subscribe(_ => _canAcquisitionBreadChanged.OnNext(CanAcquisitionBread));

    private void ResetItems(string property, IEnumerable<Item> items)
    {
        Item[] all = [.. items.With(Masters)];
        Parent.Change([SyncDifference.Reset(property, all), .. Parent.GalleryModel.GetAcquisitionDifferences(all.Select(item => item.ItemMasterId))]);
    }
}
