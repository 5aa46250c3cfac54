using GeneratedCommon.Common;
using GeneratedCommon.Repository;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>All that the player owns, has seen and has achieved outside a run, while the game goes on.</summary>
/// <remarks>It changes only by differences, and tells of each one; the rules see to it that the values make sense.</remarks>
public sealed class SyncRepository
{
    /// <summary>In the order of the fields of <see cref="SyncResult"/>.</summary>
    private readonly OrderedDictionary<string, SyncProperty> _properties = [];

    public SyncRepository()
    {
        Gold = AddValue<int>(nameof(Gold));
        ExpeditionTicket = AddValue<int>(nameof(ExpeditionTicket));
        EquippedItemIds = AddItems<Id>(nameof(EquippedItemIds));
        BaggageItems = AddItems<Item>(nameof(BaggageItems), IsUnknown);
        StorehouseItems = AddItems<Item>(nameof(StorehouseItems), IsUnknown);
        PurchasedExtendStorehouseCapacityProductMasterIds = AddItems<Id>(nameof(PurchasedExtendStorehouseCapacityProductMasterIds));
        LatestSelectedCharacterId = AddValue<int?>(nameof(LatestSelectedCharacterId));
        UnlockedCharacterIds = AddItems<Id>(nameof(UnlockedCharacterIds));
        Reserved8 = AddValue<bool>(nameof(Reserved8));
        DungeonRecords = AddItems<ActionRecordDungeon>(nameof(DungeonRecords));
        GalleryAchievements = AddItems<GalleryAchievement>(nameof(GalleryAchievements));
        ExpeditionRecords = AddItems<ActionRecordExpedition>(nameof(ExpeditionRecords));
        CurrentExpedition = AddValue<CurrentExpedition>(
            nameof(CurrentExpedition), static away => away is { ExpeditionMaster: null } or { Character.CharacterMaster: null });
        ExpeditionCompleteInstantlyLog = AddValue<ExpeditionCompleteInstantlyLog>(nameof(ExpeditionCompleteInstantlyLog));
        ExpeditionNetworkFailedCount = AddValue<int>(nameof(ExpeditionNetworkFailedCount));
        ExpeditionValidationSuccessCount = AddValue<int>(nameof(ExpeditionValidationSuccessCount));
        ReadDramas = AddItems<ReadDrama>(nameof(ReadDramas));
        ReadTips = AddItems<ReadTips>(nameof(ReadTips));
        IsOpeningRead = AddValue<bool>(nameof(IsOpeningRead));
        IsEndingRead = AddValue<bool>(nameof(IsEndingRead));
        IsAchievedTimeAttack = AddValue<bool>(nameof(IsAchievedTimeAttack));
        PurchasedShopMasterIds = AddItems<Id>(nameof(PurchasedShopMasterIds));
        ShopLineupIds = AddItems<Id>(nameof(ShopLineupIds));
        DungeonLineupIds = AddItems<Id>(nameof(DungeonLineupIds));
        IsAcquiredBread = AddValue<bool>(nameof(IsAcquiredBread));
        Reserved25 = AddValue<bool>(nameof(Reserved25));
        OpenedDungeonRewardGiftIds = AddItems<Id>(nameof(OpenedDungeonRewardGiftIds));
        OpenedOneTimeGiftIds = AddItems<Id>(nameof(OpenedOneTimeGiftIds));
        OpenedGalleryGiftIds = AddItems<Id>(nameof(OpenedGalleryGiftIds));
        OpenedDailyGiftDateTime = AddValue<DateTimeOffset>(nameof(OpenedDailyGiftDateTime));
        TotalDungeonPlayTimeSeconds = AddValue<int>(nameof(TotalDungeonPlayTimeSeconds));
        IsAcquiredTrophy = AddValue<bool?>(nameof(IsAcquiredTrophy));
        IsBoosting = AddValue<bool?>(nameof(IsBoosting));
        Reserved33 = AddValue<bool?>(nameof(Reserved33));
        IsReviewed = AddValue<bool?>(nameof(IsReviewed));
        Medal = AddValue<int?>(nameof(Medal));
        AdWatchedDateTimes = AddItems<AdWatchedDateTime>(nameof(AdWatchedDateTimes));
        EquippedHeadgears = AddItems<EquippedHeadgear>(nameof(EquippedHeadgears));
        AcquiredItemIds = AddItems<Id>(nameof(AcquiredItemIds));
        AdWatchedDateTimesInDungeon = AddItems<AdWatchedDateTime>(nameof(AdWatchedDateTimesInDungeon));
        PurchasedExpeditionTicket = AddValue<int?>(nameof(PurchasedExpeditionTicket));
        FavoriteMonsters = AddItems<FavoriteMonster>(nameof(FavoriteMonsters));
        DataVersionInternal = AddValue<int?>(nameof(DataVersionInternal));
        LatestRunDate = AddValue<DateTimeOffset?>(nameof(LatestRunDate));
        OpenPayment = AddValue<OpenPayment>(nameof(OpenPayment));
    }

    public INotifyItemChangedItem<int> Gold { get; }

    public INotifyItemChangedItem<int> ExpeditionTicket { get; }

    public INotifyItemChangedInventory<Id> EquippedItemIds { get; }

    public INotifyItemChangedInventory<Item> BaggageItems { get; }

    public INotifyItemChangedInventory<Item> StorehouseItems { get; }

    public INotifyItemChangedInventory<Id> PurchasedExtendStorehouseCapacityProductMasterIds { get; }

    public INotifyItemChangedItem<int?> LatestSelectedCharacterId { get; }

    public INotifyItemChangedInventory<Id> UnlockedCharacterIds { get; }

    public INotifyItemChangedItem<bool> Reserved8 { get; }

    public INotifyItemChangedInventory<ActionRecordDungeon> DungeonRecords { get; }

    public INotifyItemChangedInventory<GalleryAchievement> GalleryAchievements { get; }

    public INotifyItemChangedInventory<ActionRecordExpedition> ExpeditionRecords { get; }

    public INotifyItemChangedItem<CurrentExpedition> CurrentExpedition { get; }

    public INotifyItemChangedItem<ExpeditionCompleteInstantlyLog> ExpeditionCompleteInstantlyLog { get; }

    public INotifyItemChangedItem<int> ExpeditionNetworkFailedCount { get; }

    public INotifyItemChangedItem<int> ExpeditionValidationSuccessCount { get; }

    public INotifyItemChangedInventory<ReadDrama> ReadDramas { get; }

    public INotifyItemChangedInventory<ReadTips> ReadTips { get; }

    public INotifyItemChangedItem<bool> IsOpeningRead { get; }

    public INotifyItemChangedItem<bool> IsEndingRead { get; }

    public INotifyItemChangedItem<bool> IsAchievedTimeAttack { get; }

    public INotifyItemChangedInventory<Id> PurchasedShopMasterIds { get; }

    public INotifyItemChangedInventory<Id> ShopLineupIds { get; }

    public INotifyItemChangedInventory<Id> DungeonLineupIds { get; }

    public INotifyItemChangedItem<bool> IsAcquiredBread { get; }

    public INotifyItemChangedItem<bool> Reserved25 { get; }

    public INotifyItemChangedInventory<Id> OpenedDungeonRewardGiftIds { get; }

    public INotifyItemChangedInventory<Id> OpenedOneTimeGiftIds { get; }

    public INotifyItemChangedInventory<Id> OpenedGalleryGiftIds { get; }

    public INotifyItemChangedItem<DateTimeOffset> OpenedDailyGiftDateTime { get; }

    public INotifyItemChangedItem<int> TotalDungeonPlayTimeSeconds { get; }

    public INotifyItemChangedItem<bool?> IsAcquiredTrophy { get; }

    public INotifyItemChangedItem<bool?> IsBoosting { get; }

    public INotifyItemChangedItem<bool?> Reserved33 { get; }

    public INotifyItemChangedItem<bool?> IsReviewed { get; }

    public INotifyItemChangedItem<int?> Medal { get; }

    public INotifyItemChangedInventory<AdWatchedDateTime> AdWatchedDateTimes { get; }

    public INotifyItemChangedInventory<EquippedHeadgear> EquippedHeadgears { get; }

    public INotifyItemChangedInventory<Id> AcquiredItemIds { get; }

    public INotifyItemChangedInventory<AdWatchedDateTime> AdWatchedDateTimesInDungeon { get; }

    public INotifyItemChangedItem<int?> PurchasedExpeditionTicket { get; }

    public INotifyItemChangedInventory<FavoriteMonster> FavoriteMonsters { get; }

    public INotifyItemChangedItem<int?> DataVersionInternal { get; }

    /// <summary>When the run ended whose result was brought home last.</summary>
    public INotifyItemChangedItem<DateTimeOffset?> LatestRunDate { get; }

    public INotifyItemChangedItem<OpenPayment> OpenPayment { get; }

    /// <summary>The rules by which the state was last brought up to date; 0 for those before versions were counted.</summary>
    public int DataVersion => DataVersionInternal.Item ?? 0;

    /// <summary>Applies one difference after the other. Observers hear of each before the next one is applied.</summary>
    /// <exception cref="ArgumentException">There is no such property. The differences before it stay applied.</exception>
    public void ChangeImmediate(params SyncDifferenceItem[] items)
    {
        foreach (var notification in ChangeSyncDifferenceItem(items))
        {
            notification.Dispose();
        }
    }

    /// <summary>Applies a difference. Observers hear of it when the caller disposes the results, in their order.</summary>
    /// <exception cref="ArgumentException">There is no such property.</exception>
    public ActionDisposable[] ChangeSyncDifferenceItem(SyncDifferenceItem diff)
    {
        var property = _properties.GetValueOrDefault(diff.PropertyName ?? "") ?? throw new ArgumentException($"{diff.PropertyName} property is not found.");
        return [.. property.Change(diff.Difference).Where(notification => !notification.IsNull)];
    }

    /// <summary>Applies each difference when the enumeration comes to it. One that changes nothing gives no notification.</summary>
    public IEnumerable<SyncNotification> ChangeSyncDifferenceItem(IEnumerable<SyncDifferenceItem> diffs) =>
        from diff in diffs
        let notifications = ChangeSyncDifferenceItem(diff)
        where notifications.Length > 0
        select new SyncNotification(diff.PropertyName, notifications);

    /// <summary>Replaces everything. Observers hear of it when all is in place.</summary>
    public void Reset(SyncResult sync) => Tell([.. _properties.Values.Select((property, index) => property.Reset(sync.Get(index)))]);

    /// <summary>The state as it is now. It shares the records with this one, so save it at once.</summary>
    public SyncResult ToSyncResult()
    {
        var result = new SyncResult();
        for (var i = 0; i < _properties.Count; i++)
        {
            result.Set(i, _properties.GetAt(i).Value.GetValue());
        }

        return result;
    }

    public void SetVersion(int version) => ChangeImmediate(new SyncDifferenceItem(nameof(DataVersionInternal), InventoryItemChangedArg.Update<int?>(version)));

    /// <summary>What holds a property; null when its values are of another type.</summary>
    internal IChangeable<T>? GetChangeable<T>(SyncRepositoryProperties prop) => _properties.GetAt((int)prop).Value.Holder as IChangeable<T>;

    /// <inheritdoc cref="ChangeSyncDifferenceItem(SyncDifferenceItem)"/>
    internal ActionDisposable[] Reset(SyncDataItem item) => ChangeSyncDifferenceItem(ToDifference(item));

    /// <inheritdoc cref="ChangeSyncDifferenceItem(IEnumerable{SyncDifferenceItem})"/>
    internal IEnumerable<SyncNotification> Reset(IEnumerable<SyncDataItem> items) => ChangeSyncDifferenceItem(items.Select(ToDifference));

    private static SyncDifferenceItem ToDifference(SyncDataItem item) => new(item.PropertyName, item.Item);

    private static bool IsUnknown(Item item) => item.ItemMaster is null;

    private static void Tell(ActionDisposable[] notifications)
    {
        foreach (var notification in notifications.Where(notification => !notification.IsNull))
        {
            notification.Dispose();
        }
    }

    /// <param name="name">The property.</param>
    /// <param name="isUnknown">Tells what the tables lack. No rule meets it, but every save keeps it, for tables that know it again.</param>
    private ItemHolder<T> AddValue<T>(string name, Func<T?, bool>? isUnknown = null)
    {
        var holder = new ItemHolder<T>(synchronized: true);
        T? unknown = default;
        _properties.Add(name, new(holder, holder.Change, Reset, () => holder.Item ?? unknown));
        return holder;

        ActionDisposable Reset(object? value)
        {
            var saved = (T?)value;
            var isKept = isUnknown?.Invoke(saved) is not true;
            unknown = isKept ? default : saved;
            return holder.Reset(isKept ? saved : default, deferred: true);
        }
    }

    /// <inheritdoc cref="AddValue"/>
    private DictionaryInventory<T> AddItems<T>(string name, Func<T, bool>? isUnknown = null)
        where T : IIdentifiable
    {
        var inventory = new DictionaryInventory<T>(synchronized: true);
        T[] unknown = [];
        _properties.Add(name, new(inventory, inventory.Change, Reset, () => (T[])[.. inventory.Items, .. unknown]));
        return inventory;

        ActionDisposable Reset(object? items)
        {
            var isKept = ((T[]?)items ?? []).ToLookup(item => isUnknown?.Invoke(item) is not true);
            unknown = [.. isKept[false]];
            return inventory.Reset([.. isKept[true]], deferred: true);
        }
    }
}
