/*
 * Keeps track of what is equipped from the bag and what each character wears on the head.
 * Equipment is stored only as ids in EquippedItemIds, and the items themselves are looked up in
 * BaggageItems, so code that moves or renumbers items has to reset the ids too. Headgear is apart
 * from the bag: it is stored per character, and the choice comes from purchases and acquired ids.
 * Equip and EquipHeadgear ask for a save, whereas ResetEquipmentItemIds doesn't.
 */
using System.Diagnostics.CodeAnalysis;
using GeneratedCommon;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

public sealed partial class ItemModel
{
    public INotifyItemChangedInventory<Id> EquippedItemIds => Repository.EquippedItemIds;

    public INotifyItemChangedInventory<EquippedHeadgear> EquippedHeadgears => Repository.EquippedHeadgears;

    /// <summary>In the order in which they were equipped.</summary>
    public IEnumerable<Item> EquippedItems => EquippedItemIds.Items.Select(id => BaggageItems.GetItem(new Identity(id.Value))).OfType<Item>();

    public Item? EquippedWeapon => GetEquippedItem(ItemCategoryType.Weapon);

    public Item? EquippedShield => GetEquippedItem(ItemCategoryType.Shield);

    /// <summary>
    /// Compares ids only, so it must be given an item of the bag, not one from a dungeon, where ids
    /// differ.
    /// </summary>
    public bool IsEquippedItem(Item item) => EquippedItemIds.TryGetItem(new Identity(item.Id), out _);

    /// <summary>Puts an item on, in place of another one of its kind, or takes it off.</summary>
    public void Equip(Item item)
    {
        if (item.ItemMaster?.Type is not { } type || !type.CanEquip())
        {
            return;
        }

        var ids = EquippedItemIds.Items.Select(id => id.Value).ToList();
        // Remove succeeds only if the item was on, which makes a second call with the same item
        // take it off.
        if (!ids.Remove(item.Id))
        {
            // Drops the ids of all bag items of this type, then appends the new one. With sword 3
            // and shield 7 equipped, shield 9 turns 3, 7 into 3, 9.
            ids = [.. ids.Except(BaggageItems.Items.Where(other => other.ItemMaster?.Type == type).Select(other => other.Id)), item.Id];
        }

        ResetEquipmentItemIds(ids);
        Parent.SaveSyncResult();
    }

    /// <summary>Replaces what is equipped, and leaves saving to the caller.</summary>
    public void ResetEquipmentItemIds(IEnumerable<int> ids) =>
        Repository.ChangeImmediate(SyncDifference.Reset(nameof(EquippedItemIds), ids.Select(id => new Id(id))));

    /// <summary>Puts something on a character's head; without an item, takes it off.</summary>
    public void EquipHeadgear(int characterMasterId, int? itemMasterId)
    {
        // Leaving out the character's former entry first keeps it to one headgear per character.
        var headgears = EquippedHeadgears.Items.Where(headgear => headgear.CharacterMasterId != characterMasterId);
        Parent.Change(SyncDifference.Reset(
            nameof(EquippedHeadgears),
            itemMasterId is { } id ? headgears.Append(new EquippedHeadgear(characterMasterId, id).With(Masters)) : headgears));
    }

    public ItemMaster? GetEquippedHeadgear(int characterMasterId) => EquippedHeadgears.GetItem(new Identity(characterMasterId))?.ItemMaster;

    /// <summary>What a character can choose from.</summary>
    public ItemMaster[] GetHeadgearItems(int characterMasterId) => GetOwnedHeadgear(Masters.Characters.Where(character => character.Id == characterMasterId));

    public ItemMaster[] GetHeadgearItemsForAllCharacters() => GetOwnedHeadgear(Masters.Characters);

    /// <summary>Finds the character who can wear something.</summary>
    public bool TryGetCharacterMaster(int itemMasterId, [NotNullWhen(true)] out CharacterMaster? characterMaster)
    {
        // If several characters list the item, the first in the table is taken. A character
        // without a list is passed over.
        characterMaster = Masters.Characters.FirstOrDefault(character => character.HeadgearItemIds?.Contains(itemMasterId) is true);
        return characterMaster is not null;
    }

    /// <summary>
    /// Null if nothing of that type is equipped, or if its id has no item in the bag.
    /// </summary>
    private Item? GetEquippedItem(ItemCategoryType type) => EquippedItems.FirstOrDefault(item => item.ItemMaster?.Type == type);

    private ItemMaster[] GetOwnedHeadgear(IEnumerable<CharacterMaster> characters)
    {
        // Ownership has two sources: the rewards of purchased shop entries and the acquired ids,
        // where gallery gifts enter their headgear. A purchase that the tables no longer know adds
        // nothing.
        var owned = Repository.PurchasedShopMasterIds.Items
            .SelectMany(id => Masters.GetShop(id.Value)?.GetRewardItems() ?? [])
            .Select(reward => reward.ItemMasterId)
            .Concat(Repository.AcquiredItemIds.Items.Select(id => id.Value))
            .ToHashSet();
        // Order sorts across all the given characters, so their items can be interleaved.
        return [.. characters
            .SelectMany(character => character.HeadgearItemMasters ?? [])
            .OfType<ItemMaster>()
            .Where(item => owned.Contains(item.Id))
            .OrderBy(item => item.Order)];
    }
}
