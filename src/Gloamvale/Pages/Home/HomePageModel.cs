/*
 * Gathers the state of the village from the models in the group and offers it to the page and its
 * flows. The bindable properties are copies: OnFirstAttaching subscribes to the sources through
 * Follow, while UpdateLoop polls once a second for what depends on the clock. The other members
 * hold nothing of their own and ask the group at each call. Whatever concerns a character's bag,
 * hat, bread or expedition goes through CharacterId, so it turns to another character as soon as
 * SetLatestSelectedCharacter is called.
 */
using GeneratedCommon.Common;
using GeneratedCommon.Data;
using InGame;
using PvCommon.ComponentModel;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>What the village shows, kept up to date while a view is attached, and what its flows work with.</summary>
public sealed partial class HomePageModel(HomeGroupModel groupModel) : DisposeOnDetachingBindableBase
{
    public HomeGroupModel GroupModel => groupModel;

    /// <summary>
    /// The setters of the bindable properties are private: views read them, and a change has to be
    /// made in the underlying model, from where it comes back here.
    /// </summary>
    [BindableProperty] public partial int Gold { get; private set; }

    [BindableProperty] public partial int Medal { get; private set; }

    /// <summary>Until the expedition is back, and below zero once it is; null while nobody is away.</summary>
    [BindableProperty] public partial TimeSpan? RemainingTime { get; private set; }

    [BindableProperty] public partial bool IsNewSellingItem { get; private set; }

    [BindableProperty] public partial bool IsNewDungeonItem { get; private set; }

    [BindableProperty] public partial bool CanAcquisitionBread { get; private set; }

    [BindableProperty] public partial bool IsBoosting { get; private set; }

    /// <summary>Whether medals are waiting to be taken.</summary>
    [BindableProperty] public partial bool HasFreeMedals { get; private set; }

    public HomeModel HomeModel => groupModel.HomeModel;

    public ItemModel ItemModel => groupModel.ItemModel;

    public ProductModel ProductModel => groupModel.ProductModel;

    public DungeonModel DungeonModel => groupModel.DungeonModel;

    public OptionModel OptionModel => groupModel.OptionModel;

    public GalleryModel GalleryModel => groupModel.GalleryModel;

    public ReadDramaModel ReadDramaModel => groupModel.ReadDramaModel;

    public IEnumerable<GiftMaster> OneTimeGifts => HomeModel.OneTimeGifts;

    /// <summary>
    /// Looked up anew at each call and null while nobody is away, so callers shouldn't expect two
    /// reads to agree across an await.
    /// </summary>
    public CurrentExpedition? CurrentExpedition => ExpeditionModel.CurrentExpedition.Item;

    public int ExpeditionTicket => ExpeditionModel.ExpeditionTicket;

    public CharacterMaster LatestSelectedCharacterMaster => groupModel.LatestSelectedCharacterMaster;

    public AdventureResult? LatestAdventureResult => groupModel.LatestAdventureResult;

    /// <summary>0 for a bare head.</summary>
    public int LatestEquippedHeadgearId => ItemModel.GetEquippedHeadgear(CharacterId)?.Id ?? 0;

    public int StorehouseCapacity => ItemModel.StorehouseCapacity;

    public bool IsBaggageFull => ItemModel.IsBaggageFull(CharacterId);

    public ItemMaster BreadItem => groupModel.DungeonSettingMaster.BreadItemMaster!;

    public bool ExistsTamedEnemy => GalleryModel.GetAllTamedEnemies().Any();

    /// <summary>Whether the player has the trophy, but not the champion's helm that goes with it.</summary>
    public bool IsBraveHeadgearDue => HomeModel.IsAcquiredTrophy.Item is true
        && !ItemModel.GetHeadgearItemsForAllCharacters().Any(HeadgearPersistentAbility.IsPutMortigolemInitially);

    private ExpeditionModel ExpeditionModel => groupModel.ExpeditionModel;

    /// <summary>
    /// Derived instead of stored, so that it can't fall behind the selection in the group.
    /// </summary>
    private int CharacterId => LatestSelectedCharacterMaster.Id;

    public bool TryGetDailyGift(out GiftMaster? giftMaster, out DateTimeOffset dateTime) => HomeModel.TryGetDailyGift(out giftMaster, out dateTime);

    /// <summary>The champion's helm of each character; null where the tables have none.</summary>
    public ProductMaster?[] GetBraveHeadgearProductMasters() => Array.ConvertAll(DungeonDefine.BraveHeadgearProductMasterIds, GetProductMaster);

    public ProductMaster? GetProductMaster(int id) => groupModel.GetProductMaster(id);

    /// <summary>
    /// Raises no bindable property here, so a caller that shows the character has to redraw them
    /// itself, as HomeView.ChangeCharacterAsync does.
    /// </summary>
    public void SetLatestSelectedCharacter(int characterId) => groupModel.SetLatestSelectedCharacter(characterId);

    /// <summary>Null when the tickets don't suffice.</summary>
    public CurrentExpedition? StartExpedition(int expeditionId) => ExpeditionModel.StartExpedition(
        expeditionId, new ExpeditionCharacter { CharacterMasterId = CharacterId, CharacterType = ExpeditionCharacterType.Npc2 });

    /// <summary>
    /// Passes the date through unchanged; leaving it out hands null to ExpeditionModel.
    /// </summary>
    public ExpeditionResult? FinishExpedition(DateTimeOffset? completeInstantlyDate = null) => ExpeditionModel.FinishExpedition(completeInstantlyDate);

    public bool TryGetExpeditionCompleteInstantlyDate(out DateTimeOffset serverTime) => ExpeditionModel.TryGetExpeditionCompleteInstantlyDate(out serverTime);

    /// <inheritdoc cref="ExpeditionModel.ConfirmTime"/>
    public bool? ConfirmTime() => ExpeditionModel.ConfirmTime();

    /// <summary>The wished character if the dungeon admits them, else the first unlocked one whom it does admit.</summary>
    public int? FindAdmittedCharacterId(DungeonMaster dungeon, int wishedId) => dungeon.ApprovedCharacterIds is { } approved && !approved.Contains(wishedId)
        ? approved.Where(groupModel.CharacterModel.IsUnlocked).Cast<int?>().FirstOrDefault()
        : wishedId;

    /// <summary>
    /// Less than zero counts as full too, which covers a storehouse holding more than its capacity.
    /// </summary>
    public bool StorehouseIsFull() => ItemModel.StorehouseFreeSpace <= 0;

    public bool AddBread() => ItemModel.AddBread(CharacterId);

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        var shop = groupModel.ShopModel;
        Follow(ItemModel.Gold.Changed, () => Gold = ItemModel.Gold.Item);
        Follow(ItemModel.Medal.Changed, () => Medal = ItemModel.Medal.Item);
        // Time passes without any change notification, so these values are polled. The displayed
        // time can therefore lag by up to about a second.
        AddIntervalUpdate(UpdateLoop, TimeSpan.FromSeconds(1));
        // The mark is worked out from the whole list at each change, so it goes out only when no
        // item is new any more.
        Follow(shop.SellingItemChanged, () => IsNewSellingItem = shop.SellingItems.Any(static item => item.IsNew));
        Follow(DungeonModel.UnlockedChanged, () => IsNewDungeonItem = DungeonModel.DungeonItems.Any(static dungeon => dungeon.IsNew));
        Follow(ItemModel.CanAcquisitionBreadChanged, () => CanAcquisitionBread = ItemModel.CanAcquisitionBread);
        // Anything but true, null included, shows as not boosting.
        Follow(HomeModel.IsBoosting.Changed, () => IsBoosting = HomeModel.IsBoosting.Item is true);
    }

    /// <summary>
    /// Keeps one property in step with its source. The value carried by the notification is
    /// ignored, and the read action fetches the current state, so it must be harmless to repeat.
    /// </summary>
    private void Follow<T>(IObservable<T> changes, Action read)
    {
        changes.Subscribe(_ => read()).AddTo(Disposables);
        // Sets the starting value. Reading after subscribing, not before, leaves no gap in which a
        // change could be missed.
        read();
    }

    private void UpdateLoop()
    {
        // Without an expedition the null-conditional call gives null, which makes the view hide
        // the time tag.
        RemainingTime = CurrentExpedition?.GetRemainingTime(groupModel.Clock);
        HasFreeMedals = groupModel.HasFreeMedals;
    }
}
