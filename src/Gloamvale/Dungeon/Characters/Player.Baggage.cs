/*
 * Keeps the player's items in two lists, crystals in one and the rest in the other, while gold
 * only raises a counter. GetBag picks the list for an item when it is added, removed or looked up
 * as owned. AddItem asks CanAddItem first and then tries to join arrows to a bundle before it uses
 * up a place. RemoveItem also takes a worn item off, so that no equipment slot keeps something
 * that has left the bag. Sorting, theft and tripping build on these steps.
 */
using System.Reactive;
using PvCommon;
using PvCommon.Randoms;

namespace InGame;

/// <summary>What the player carries. Crystals have a bag of their own, and gold is only counted.</summary>
public sealed partial class Player
{
    /// <summary>
    /// The most that CompactArrows puts into a bundle, save for the last one of a kind, which takes
    /// whatever is left.
    /// </summary>
    private const int MaxArrowCount = 99;

    private readonly ReactiveList<DungeonItem> _items = [];
    private readonly ReactiveList<DungeonItem> _crystals = [];
    private readonly LastingSubject<Unit> _itemSorted = new();

    public IReadOnlyList<DungeonItem> Items => _items;

    public IReadOnlyList<DungeonItem> Crystals => _crystals;

    public int ItemMaxCount => _master.ItemMaxCount;

    public int CrystalMaxCount => _master.CrystalMaxCount;

    /// <summary>
    /// Compares with &gt;= because InitItems packs without looking at the limit, so a bag may begin
    /// above it.
    /// </summary>
    public bool BaggageIsFull => _items.Count >= ItemMaxCount;

    public ItemIdentificationManager ItemIdentificationManager { get; }

    public IObservable<int> ObserveItemCountChanged => _items.ObserveCountChanged;

    public IObservable<int> ObserveCrystalsCountChanged => _crystals.ObserveCountChanged;

    public IObservable<DungeonItem> ObserveItemAdd => _items.ObserveAdd;

    public IObservable<DungeonItem> ObserveCrystalsAdd => _crystals.ObserveAdd;

    public IObservable<Unit> ObserveItemSorted => _itemSorted;

    private bool CrystalsAreFull => _crystals.Count >= CrystalMaxCount;

    /// <summary>Packs the bags that a run begins with.</summary>
    public void InitItems(DungeonItem[] items)
    {
        foreach (var item in items)
        {
            // Neither checks for room nor joins arrows, so bundles stay as separate as they were
            // given.
            GetBag(item).Add(item);
        }
    }

    /// <summary>
    /// Gold fits at any time, and a crystal depends on its own bag alone. Other things need a free
    /// place, except arrows with a bundle to join: with 20 of 20 places taken, those still go in.
    /// </summary>
    public bool CanAddItem(DungeonItem item) =>
        item.IsGold || (item.IsCrystal ? !CrystalsAreFull : !BaggageIsFull || FindBundle(item) is not null);

    /// <summary>Picks an item up, if there is room. Arrows join a bundle of their kind.</summary>
    public bool AddItem(DungeonItem item)
    {
        if (!CanAddItem(item))
        {
            return false;
        }

        if (item.IsGold)
        {
            Gold.Value += item.Value;
        }
        else if (!AddArrow(item))
        {
            // Reached when AddArrow found no bundle, which covers items that aren't arrows as well
            // as arrows that need a place of their own.
            GetBag(item).Add(item);
        }

        return true;
    }

    /// <summary>Puts arrows into a bundle of their kind that has room for all of them.</summary>
    public bool AddArrow(DungeonItem arrowItem)
    {
        // Null for anything but arrows, so other items come back with false and nothing changed.
        // On success the bundle has taken over the whole Value, and the given item must not be
        // added as well.
        var bundle = FindBundle(arrowItem);
        bundle?.IncreaseValue(arrowItem.Value);
        return bundle is not null;
    }

    /// <summary>Takes an item out of its bag, and off first. Null when the player doesn't have it.</summary>
    public DungeonItem? RemoveItem(DungeonItem item)
    {
        // Has to look at the slots as well as the bag, or a removed item would stay equipped and
        // go on lending its strength and abilities.
        RemoveEquipmentIf(item);
        if (GetBag(item).Remove(item))
        {
            return item;
        }

        Log.Warning($"プレイヤーが所持しているアイテムではありません: item:{item.DisplayNameWithColor}");
        return null;
    }

    public bool IsOwnItem(DungeonItem item) => GetBag(item).Contains(item);

    public DungeonItem? GetItem(int itemId) => _items.Concat(_crystals).FirstOrDefault(item => item.Id == itemId);

    /// <summary>For an item that an act or a record names.</summary>
    public DungeonItem GetItemOrDie(int itemId) =>
        GetItem(itemId) ?? throw new InvalidOperationException($"itemId が見つかりません: itemId: {itemId}");

    public bool TryGetItemIndex(int itemId, out int index) => TryGetIndex(_items, itemId, out index);

    public bool TryGetCrystalIndex(int itemId, out int index) => TryGetIndex(_crystals, itemId, out index);

    public override bool HasItem(SkillType skillType, bool onlyIdentified, out DungeonItem? dungeonItem)
    {
        // With onlyIdentified, an unidentified item is passed over even if it has the skill.
        // Crystals aren't searched.
        dungeonItem = _items.FirstOrDefault(item => item.HasSkill(skillType) && !(onlyIdentified && item.IsUnidentified));
        return dungeonItem is not null;
    }

    public bool HasItem(ItemCategoryType category) => _items.Any(item => item.Type == category);

    public DungeonItem? FindItem(SkillType skillType) => _items.FirstOrDefault(item => item.HasSkill(skillType));

    public int CountItem(SkillType skillType) => _items.Count(item => item.HasSkill(skillType));

    public void SortItems()
    {
        // Comes before sorting, since it may drop bundles and change their counts, and the
        // comparer places arrows of one kind by count.
        CompactArrows();
        // The sorted order is fixed in an array before the list is written to. Each place is then
        // overwritten, so the list holds the same items as before and its length stays the same.
        foreach (var (index, item) in _items.OrderBy(item => item, new DungeonItemComparer(GetEquipmentItemIds())).ToArray().Index())
        {
            _items[index] = item;
        }

        _itemSorted.OnNext(Unit.Default);
    }

    /// <summary>Fills the bundles of each kind of arrow, beginning with the equipped one.</summary>
    public void CompactArrows()
    {
        // The groups are copied out first because RemoveItem below changes the bag.
        foreach (var kind in _items.Where(item => item.IsArrow).GroupBy(item => item.MasterId).ToArray())
        {
            // False sorts before true, so the equipped bundle is filled first and the others keep
            // their order in the bag.
            var bundles = kind.OrderBy(item => item != EquippedArrow).ToArray();
            if (bundles.Length < 2)
            {
                continue;
            }

            var rest = bundles.Sum(bundle => bundle.Value);
            foreach (var bundle in bundles)
            {
                // Bundles of 40, 50 and 60 hold 150 arrows: the first gets 99, the second 51, and
                // the last 0, so it is removed. Giving the last one all that remains, even above
                // the limit, keeps any arrow from being lost.
                var count = bundle == bundles[^1] ? rest : Math.Min(MaxArrowCount, rest);
                rest -= count;
                if (count == 0)
                {
                    RemoveItem(bundle);
                }
                else if (count != bundle.Value)
                {
                    bundle.Value = count;
                }
            }
        }
    }

    /// <summary>Lets all food in the bag rot; false when there is none left that could.</summary>
    public bool DecayBread(ItemMaster rottenFoodItemMaster, ItemIdentificationType dungeonItemIdentificationFlags)
    {
        var isDecayed = false;
        // Goes by index, since entries are replaced in place; the rotten item takes the position
        // of the food it came from.
        for (var i = 0; i < _items.Count; i++)
        {
            if (_items[i].IsFood && _items[i].MasterId != rottenFoodItemMaster.Id)
            {
                _items[i] = DungeonItemFactory.CreateFromItem(_items[i].ToItem(), rottenFoodItemMaster, dungeonItemIdentificationFlags);
                isDecayed = true;
            }
        }

        return isDecayed;
    }

    /// <summary>Shows the player what an item is. Its whole kind is known then, but each weapon and shield has secrets of its own.</summary>
    public void IdentifyItemDirectly(DungeonItem item)
    {
        if (!item.IsUnidentified)
        {
            return;
        }

        item.IdentifyDirectly();
        if (!item.IsWeapon && !item.IsShield)
        {
            ItemIdentificationManager.Identify(item.MasterId);
        }
    }

    public void IdentifyItemIndirectly(DungeonItem item) => item.IdentifyIndirectly();

    public void IdentifyItemIndirectlyByMasterId(int itemMasterId)
    {
        foreach (var item in _items.Where(item => item.MasterId == itemMasterId))
        {
            IdentifyItemIndirectly(item);
        }
    }

    /// <summary>What thieves and falls may take.</summary>
    public IEnumerable<DungeonItem> CollectLosableItems() => _items.Where(item => !IsEquipItem(item) && !item.Master.CannotLose);

    /// <summary>
    /// The headgear's guard is looked at here and not in TakeAwayRandomStealableItem, so a theft
    /// that should respect it must ask this first.
    /// </summary>
    public override bool ExistsLosableItem() => !HeadgearPersistentAbility.GuardSteal(Headgear) && CollectLosableItems().Any();

    public override DungeonItem? TakeAwayRandomStealableItem(RandomBase random) => RemoveItem(GetLosableItemsById().Choose(random));

    /// <summary>Headgear against thieves doesn't help here.</summary>
    public override DungeonItem[] Trip(int n, RandomBase random)
    {
        // Shuffles an array of its own, so the bag keeps its order. Take gives fewer than n when
        // fewer items can be lost.
        DungeonItem[] lostItems = [.. GetLosableItemsById().InplaceShuffle(random).Take(n)];
        Array.ForEach(lostItems, item => RemoveItem(item));
        return lostItems;
    }

    /// <summary>Makes the player strong enough to try things out.</summary>
    public void Debug_Init()
    {
        const int Plenty = 500;
        HpData.Value = new HpData(Plenty, Plenty);
        Power = MaxPower = 10;
        _hpNaturalHealingUpdater = new HpNaturalHealingUpdater(Plenty, 150, 0);
    }

    /// <summary>Begins anew on the next floor of a puzzle, where nothing may be brought along.</summary>
    public void Reset(CharacterMaster characterMaster, MasterGetter masterGetter)
    {
        HpData.Value = new HpData(characterMaster.InitialHp, characterMaster.InitialHp);
        SatietyData.Value = new SatietyData(MaxSatiety, MaxSatiety);
        Power = MaxPower = characterMaster.Power;
        // Comes after HpData is set, because MaxHp must already be the initial one.
        _hpNaturalHealingUpdater = new HpNaturalHealingUpdater(MaxHp, _settingMaster.PlayerHpNaturalHealing, 0);
        Level.Value = 1;
        _exp = 0;
        _expGauge.Value = 0;
        AttackBaseValue = masterGetter.PlayerExpTable.GetAttackBaseValue(1);
        Gold.Value = 0;
        // Empties the slots before the bags, so that none is left pointing at an item that is
        // gone.
        ResetEquipment();
        _items.Clear();
        _crystals.Clear();
    }

    private ReactiveList<DungeonItem> GetBag(DungeonItem item) => item.IsCrystal ? _crystals : _items;

    /// <summary>
    /// CanAddItem and AddArrow both ask here, so they agree on whether arrows can join a bundle.
    /// </summary>
    private DungeonItem? FindBundle(DungeonItem item) => item.IsArrow ? _items.FirstOrDefault(bundle => bundle.CanAddArrow(item)) : null;

    /// <summary>In an order that sorting the bag doesn't change, since replays draw from it.</summary>
    private DungeonItem[] GetLosableItemsById() => [.. CollectLosableItems().OrderBy(item => item.Id)];

    private sealed class DungeonItemComparer(int[] equippedItemIds) : ItemComparerBase, IComparer<DungeonItem>
    {
        public int Compare(DungeonItem? a, DungeonItem? b)
        {
            var group = GetSortingOrder(a!).CompareTo(GetSortingOrder(b!));
            if (group != 0)
            {
                return group;
            }

            var (isUnidentified, order) = (a!.IsUnidentified, a.Order.CompareTo(b!.Order));
            if (isUnidentified != b.IsUnidentified)
            {
                return isUnidentified ? 1 : -1;
            }

            // Unidentified items go by the name shown, not by Order, so their place doesn't reveal
            // it. Identified ones of equal Order go by name too, unless they are arrows: those
            // fall through to the count, larger first, so 99 stands before 51.
            if (isUnidentified || (order == 0 && !a.IsArrow))
            {
                return string.CompareOrdinal(a.DisplayNameWithColor, b.DisplayNameWithColor);
            }

            return order != 0 ? order : b.Value.CompareTo(a.Value);
        }

        /// <summary>
        /// Worn items are converted differently from unworn ones of the same type, which lets them
        /// form groups of their own.
        /// </summary>
        private ItemSortingOrder GetSortingOrder(DungeonItem item) => equippedItemIds.Contains(item.Id)
            ? ConvertEquipmentSortingOrder(item.Type)
            : ConvertItemCategorySortingOrder(item.Type);
    }

    /// <summary>
    /// Without a match, FirstOrDefault gives the default pair, so index is 0 just as for a hit in
    /// the first place. Only the returned bool tells the two apart.
    /// </summary>
    private static bool TryGetIndex(IEnumerable<DungeonItem> items, int itemId, out int index)
    {
        (index, var found) = items.Index().FirstOrDefault(entry => entry.Item.Id == itemId);
        return found is not null;
    }
}
