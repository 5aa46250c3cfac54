/*
 * Turns item masters, saved items and suspended data into DungeonItem objects. The paths meet in
 * CreateDungeonItemWithId, which decides whether the item starts out hidden behind an alias. Two
 * static fields carry the state of the run: the counter for new ids and the alias maker.
 * Initialize has to come first, since it sets the counter and hiding an item throws without an
 * alias maker.
 */
using PvCommon.Randoms;

namespace InGame;

/// <summary>Makes the items of the run that is being played.</summary>
public static class DungeonItemFactory
{
    private static int _itemIdCounter;
    private static AliasMaker? _aliasMaker;

    /// <summary>
    /// Checked only when an alias is needed, so making known items does not throw before
    /// Initialize.
    /// </summary>
    private static AliasMaker Aliases => _aliasMaker ?? throw new InvalidOperationException("No run has begun: initialize the factory first.");

    /// <summary>
    /// A resumed run must pass a counter beyond the ids it already uses, or new items would repeat
    /// them.
    /// </summary>
    public static void Initialize(int itemIdCounter, AliasMaker aliasMaker)
    {
        _itemIdCounter = itemIdCounter;
        _aliasMaker = aliasMaker;
    }

    /// <summary>The id of the next new item.</summary>
    public static int GetItemIdCounter() => _itemIdCounter;

    /// <summary>Draws the bonus ability, then the value.</summary>
    public static DungeonItem Create(
        ItemMaster itemMaster, DungeonMaster dungeonMaster, int floor, RandomBase random, ItemIdentificationType itemIdentificationFlags) =>
        Create(itemMaster, dungeonMaster.LotteryAbility(itemMaster, floor, random), random, itemIdentificationFlags);

    /// <summary>Draws the value.</summary>
    public static DungeonItem Create(
        ItemMaster itemMaster, BonusAbility? bonusAbility, RandomBase random, ItemIdentificationType itemIdentificationFlags) =>
        CreateWithValue(itemMaster, itemMaster.CalcItemValue(random), bonusAbility, itemIdentificationFlags);

    /// <summary>
    /// Takes the counter, then raises it: at 7 the item gets id 7 and the next one 8.
    /// </summary>
    public static DungeonItem CreateWithValue(
        ItemMaster itemMaster, int value, BonusAbility? bonusAbility, ItemIdentificationType itemIdentificationFlags) =>
        CreateDungeonItemWithId(_itemIdCounter++, itemMaster, value, bonusAbility, itemIdentificationFlags);

    /// <summary>Makes another, known item of the same kind.</summary>
    public static DungeonItem CreateWithValue(DungeonItem item, int value) =>
        CreateWithValue(item.Master, value, item.BonusAbility, ItemIdentificationType.All);

    /// <summary>Makes an item that has its id from home or from an older item.</summary>
    public static DungeonItem CreateFromItem(Item item, ItemMaster itemMaster, ItemIdentificationType itemIdentificationFlags)
    {
        // The saved id is kept and the counter stays as it is. The constructor caps a weapon's or
        // shield's value again, so a saved 12 under a limit of 10 comes back as 10.
        var dungeonItem = CreateDungeonItemWithId(item.Id, itemMaster, item.Value, item.BonusAbility, itemIdentificationFlags);
        if (item.IsCursed)
        {
            dungeonItem.SetCurse();
        }

        return dungeonItem;
    }

    /// <summary>Rebuilds an item of a suspended run.</summary>
    public static DungeonItem CreateFromInterruptionData(ItemInterruptionData data, ItemMaster itemMaster)
    {
        // All keeps the shared method from hiding the item, so the saved state alone decides
        // below.
        var item = CreateFromItem(data.Item, itemMaster, ItemIdentificationType.All);
        // An indirectly known item passes through here too and so gets its alias along with its
        // state.
        if (data.ItemIdentificationState != ItemIdentificationState.IdentifiedDirectly)
        {
            item.SetUnidentified(data.ItemIdentificationState, Aliases);
        }

        if (data.MimicEnemyId is { } enemyId)
        {
            item.SetMimic(enemyId);
        }

        item.SetTemporaryAbility(data.TemporaryAbility);
        return item;
    }

    /// <summary>Rebuilds what the player carries, without kinds that are gone.</summary>
    public static DungeonItem[] CreateFromInterruptionData(PlayerInterruptionData data, IEnumerable<ItemMaster> itemMasters)
    {
        // A lookup yields nothing for a missing id, which drops the item instead of throwing.
        // Take(1) keeps a master id that occurs twice from doubling the item.
        var masters = itemMasters.ToLookup(master => master.Id);
        return
        [
            .. from item in data.Items
               from master in masters[item.Item.ItemMasterId].Take(1)
               select CreateFromInterruptionData(item, master),
        ];
    }

    public static void Debug_SetUnidentified(DungeonItem item) => item.SetUnidentified(ItemIdentificationState.Unidentified, Aliases);

    private static DungeonItem CreateDungeonItemWithId(
        int id, ItemMaster itemMaster, int value, BonusAbility? bonusAbility, ItemIdentificationType itemIdentificationFlags)
    {
        var item = new DungeonItem(id, itemMaster, value, bonusAbility);

        // Everybody may know the way out.
        if (itemIdentificationFlags.IsUnidentified(item.Type) && !itemMaster.HasDungeonEscapeSkill)
        {
            // For kinds without an alias GetAlias returns the master's name, so a hidden weapon
            // still shows as Master.Name.
            item.SetUnidentified(ItemIdentificationState.Unidentified, Aliases);
        }

        return item;
    }
}
