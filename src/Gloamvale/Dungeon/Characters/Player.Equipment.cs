/*
 * Holds one slot each for weapon, shield, arrows and accessory, and keeps headgear apart as master
 * data. The Equip methods for items all end in EquipInternal, which takes a worn item off, or else
 * frees the slot of that type and fills it. A curse blocks removal only on that path;
 * RemoveEquipmentIf and its direct callers ignore it. Items should be in the bag before they are
 * put on, since nothing here adds them. Downgrades and new curses pick their target from the same
 * slots.
 */
using System.Reactive.Disposables;
using PvCommon;
using PvCommon.Randoms;

namespace InGame;

/// <summary>What the player wears. All of it is in the bag too, but for headgear.</summary>
public sealed partial class Player
{
    /// <summary>
    /// Downgrade adds the values of both abilities together. The second one is in the shield's list
    /// too, so it guards either piece.
    /// </summary>
    private static readonly AbilityType[] WeaponGuards =
        [AbilityType.NoEffectDowngradeEquippedWeapon, AbilityType.NoEffectDowngradeSwordAndShield];

    private static readonly AbilityType[] ShieldGuards =
        [AbilityType.NoEffectDowngradeEquippedShield, AbilityType.NoEffectDowngradeSwordAndShield];

    private readonly SerialDisposable _equippedDisposable = new();
    private readonly LastingSubject<int> _arrowCountChanged = new();
    private readonly LastingSubject<ItemMaster> _equipmentChanged = new();

    public DungeonItem? EquippedWeapon { get; private set; }

    public DungeonItem? EquippedShield { get; private set; }

    public DungeonItem? EquippedAccessory { get; private set; }

    public DungeonItem? EquippedArrow
    {
        get;
        private set
        {
            field = value;
            // Listeners get the new count at once, and 0 when no arrows are equipped.
            _arrowCountChanged.OnNext(value?.Value ?? 0);
            // A SerialDisposable disposes what it held when it is given something else, so only
            // the bundle now equipped reports its count. Null ends the reporting.
            _equippedDisposable.Disposable = value?.ValueChanged.Subscribe(_arrowCountChanged.OnNext);
        }
    }

    public ItemMaster? Headgear { get; private set; }

    /// <summary>The arrows at hand.</summary>
    public IObservable<int> ObserveArrowCountChanged => _arrowCountChanged;

    /// <summary>What is put on.</summary>
    public IObservable<ItemMaster> ObserveEquipmentChanged => _equipmentChanged;

    /// <summary>Whether the headgear puts a certain monster among the first ones of each floor.</summary>
    public bool IsPutMortigolemInitially => HeadgearPersistentAbility.IsPutMortigolemInitially(Headgear);

    public int BonusArrowOffense => HeadgearPersistentAbility.ArrowOffense(Headgear);

    /// <summary>What can get a curse: what is worn and has none. Arrows never do.</summary>
    public IEnumerable<DungeonItem> CurseEquipmentCandidates => EquippedItems().Where(item => !item.IsArrow && !item.IsCursed);

    public override int CalcBonusDamage(CauseType causeType) =>
        causeType == CauseType.ItemWand ? HeadgearPersistentAbility.BonusDamage(Headgear) : 0;

    /// <summary>
    /// The order matters beyond display: the choice of a curse's target draws from it, so another
    /// order would let the same random number hit another item. Empty slots are left out.
    /// </summary>
    public IEnumerable<DungeonItem> EquippedItems() =>
        ((DungeonItem?[])[EquippedWeapon, EquippedShield, EquippedArrow, EquippedAccessory]).OfType<DungeonItem>();

    public int[] GetEquipmentItemIds() => [.. EquippedItems().Select(item => item.Id)];

    public bool IsEquipItem(DungeonItem item) => EquippedItems().Contains(item);

    /// <summary>
    /// Null means either an empty slot or a type that has no slot.
    /// </summary>
    public DungeonItem? GetEquipment(ItemCategoryType category) => category switch
    {
        ItemCategoryType.Weapon => EquippedWeapon,
        ItemCategoryType.Shield => EquippedShield,
        ItemCategoryType.Arrow => EquippedArrow,
        ItemCategoryType.Accessory => EquippedAccessory,
        _ => null,
    };

    /// <summary>Puts an item on, or takes it off when the player wears it.</summary>
    public EquipResult EquipWeapon(DungeonItem item) => EquipInternal(item);

    /// <inheritdoc cref="EquipWeapon"/>
    public EquipResult EquipShield(DungeonItem item) => EquipInternal(item);

    /// <inheritdoc cref="EquipWeapon"/>
    public EquipResult EquipAccessory(DungeonItem item) => EquipInternal(item);

    /// <inheritdoc cref="EquipWeapon"/>
    public EquipResult EquipArrow(DungeonItem item) => EquipInternal(item);

    /// <summary>
    /// Bypasses EquipInternal, so putting the same headgear on again doesn't take it off, no curse
    /// is checked and Sealing stays as it is.
    /// </summary>
    public void EquipHeadgear(ItemMaster master)
    {
        Headgear = master;
        View.EquipHeadgear(master.ImageId);
        OnEquipmentAdded(master);
    }

    public void RemoveEquipWeapon()
    {
        EquippedWeapon = null;
        View.RemoveWeapon();
    }

    public void RemoveEquipShield()
    {
        EquippedShield = null;
        View.RemoveShield();
    }

    public void RemoveEquipAccessory() => EquippedAccessory = null;

    public void RemoveEquipArrow() => EquippedArrow = null;

    /// <summary>Takes an item off, cursed or not, if the player wears it.</summary>
    public void RemoveEquipmentIf(DungeonItem item)
    {
        // The switch below goes by type alone. Without this check, dropping a spare sword would
        // take the equipped one out of the player's hand.
        if (!IsEquipItem(item))
        {
            return;
        }

        switch (item.Type)
        {
            case ItemCategoryType.Weapon:
                RemoveEquipWeapon();
                break;
            case ItemCategoryType.Shield:
                RemoveEquipShield();
                break;
            case ItemCategoryType.Arrow:
                RemoveEquipArrow();
                break;
            case ItemCategoryType.Accessory:
                RemoveEquipAccessory();
                break;
        }
    }

    /// <summary>Takes everything off, cursed or not, but for headgear. False when there was nothing.</summary>
    public bool RemoveEquipmentForce()
    {
        var items = EquippedItems().ToArray();
        Array.ForEach(items, RemoveEquipmentIf);
        return items.Length > 0;
    }

    public void ResetEquipment()
    {
        // Clears each slot without asking about curses, and unlike RemoveEquipmentForce it takes
        // the headgear as well.
        RemoveEquipWeapon();
        RemoveEquipShield();
        RemoveEquipAccessory();
        RemoveEquipArrow();
        Headgear = null;
        View.RemoveHeadgear();
    }

    public bool IsEquipArrow() => EquippedArrow is not null;

    /// <summary>
    /// Needs equipped arrows and throws a NullReferenceException without them, so IsEquipArrow has
    /// to be asked first.
    /// </summary>
    public int GetEquipArrowItemId() => EquippedArrow!.Id;

    /// <summary>Takes one arrow to shoot; the last one leaves the bag.</summary>
    public DungeonItem TakeEquipArrowOne() => EquippedArrow is { Value: > 1 } arrow ? arrow.RemoveOne() : RemoveItem(EquippedArrow!)!;

    public bool CanCurseEquipment() => CurseEquipmentCandidates.Any();

    /// <summary>
    /// Draws from random only if there is a candidate; otherwise its sequence stays untouched.
    /// </summary>
    public DungeonItem? ChooseCurseTargetEquipmentOrNull(RandomBase random) =>
        CurseEquipmentCandidates.ToArray() is { Length: > 0 } items ? items.Choose(random) : null;

    public DowngradingEquipmentResultType DowngradeEquippedWeapon(int delta, int equipmentCorrectionValueLowerLimit, RandomBase random) =>
        Downgrade(EquippedWeapon, WeaponGuards, delta, equipmentCorrectionValueLowerLimit, random);

    public DowngradingEquipmentResultType DowngradeEquippedShield(int delta, int equipmentCorrectionValueLowerLimit, RandomBase random) =>
        Downgrade(EquippedShield, ShieldGuards, delta, equipmentCorrectionValueLowerLimit, random);

    private DowngradingEquipmentResultType Downgrade(
        DungeonItem? equipment, AbilityType[] guards, int delta, int lowerLimit, RandomBase random)
    {
        // An empty slot returns before the guard is rolled, so it uses up no random number.
        if (equipment is null)
        {
            return DowngradingEquipmentResultType.None;
        }

        // One roll is made on the sum, not one for each ability: values of 30 and 20 are rolled as
        // 50.
        if (Utils.IsFire(GetAbilityValues(guards).Sum(), random))
        {
            return DowngradingEquipmentResultType.Guarded;
        }

        return equipment.DowngradeStrength(delta, lowerLimit)
            ? DowngradingEquipmentResultType.Downgraded
            : DowngradingEquipmentResultType.LowerLimit;
    }

    private EquipResult EquipInternal(DungeonItem item)
    {
        // Using a worn item again means taking it off, so this path ends in Removed or
        // CannotRemoveForCursed and puts nothing on.
        if (IsEquipItem(item))
        {
            return TryRemoveEquipInternal(item);
        }

        // The old item has to go first. If it is cursed, the method ends here with the slot, the
        // view and Sealing unchanged, and the new item stays unworn in the bag.
        if (GetEquipment(item.Type) is { } old && TryRemoveEquipInternal(old) == EquipResult.CannotRemoveForCursed)
        {
            return EquipResult.CannotRemoveForCursed;
        }

        switch (item.Type)
        {
            case ItemCategoryType.Weapon:
                EquippedWeapon = item;
                break;
            case ItemCategoryType.Shield:
                EquippedShield = item;
                break;
            case ItemCategoryType.Arrow:
                EquippedArrow = item;
                break;
            case ItemCategoryType.Accessory:
                EquippedAccessory = item;
                break;
        }

        // Reached only when something was put on. The slot is filled by now, so listeners to the
        // change already find the new item there.
        ClearSealing(item.Type.ToSealType());
        View.Equip(item.Master);
        OnEquipmentAdded(item.Master);
        // A curse doesn't keep an item from being put on; the result only lets the caller tell the
        // player.
        return item.IsCursed ? EquipResult.EquippedCursed : EquipResult.Equipped;
    }

    private void OnEquipmentAdded(ItemMaster master) => _equipmentChanged.OnNext(master);

    private EquipResult TryRemoveEquipInternal(DungeonItem item)
    {
        if (item.IsCursed)
        {
            return EquipResult.CannotRemoveForCursed;
        }

        RemoveEquipmentIf(item);
        return EquipResult.Removed;
    }
}
