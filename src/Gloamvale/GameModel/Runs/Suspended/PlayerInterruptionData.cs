using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The player between two turns, or at the end of a run.</summary>
[Record, Kind((int)CharacterInterruptionDataType.PlayerInterruptionData)]
public sealed partial class PlayerInterruptionData : CharacterInterruptionData
{
    [Field(5)] public int Satiety { get; set; }

    [Field(6)] public int MaxSatiety { get; set; }

    /// <summary>Hunger saved up toward the next point of satiety, in thousandths of a turn.</summary>
    [Field(7)] public int SatietyInternal { get; set; }

    [Field(8)] public int Power { get; set; }

    [Field(9)] public int MaxPower { get; set; }

    [Field(10)] public int Exp { get; set; }

    [Field(11)] public int Gold { get; set; }

    /// <summary>Whether the run began without any item from home.</summary>
    [Field(12)] public bool IsSkinDiving { get; set; }

    /// <summary>The bag in its order, then the crystals.</summary>
    [Field(13)] public ItemInterruptionData[] Items { get; set; }

    [Field(14)] public int[]? EquipmentItemIds { get; set; }

    [Field(15)] public int[] IdentifiedItemMasterIds { get; set; }

    /// <summary>Healing saved up toward the next hit point, in thousandths.</summary>
    [Field(16)] public int HpNaturalHealingFraction { get; set; }

    /// <summary>Turns at double speed; the others move after every second one.</summary>
    [Field(17)] public int? DoubleSpeedStep { get; set; }

    [Field(18)] public bool ItemSortedOnTurn { get; set; }

    [Field(19)] public bool? IsBoosting { get; set; }

    [Field(20)] public int? EquippedHeadgearMasterId { get; set; }

    /// <summary>What the player has not used in this run. A result also has bits above <see cref="SealType.All"/>, so test with masks.</summary>
    [Field(21)] public SealType? Sealing { get; set; }

    [Field(22)] public int? ContinueCount { get; set; }

    /// <summary>The cause of the last lethal damage times 65,536, plus the id of what did it.</summary>
    [Field(23)] public int? DeathReason { get; set; }

    public IEnumerable<Item> EquippedItems => EquipmentItemIds?.Select(GetItem) ?? [];

    public Item? EquippedWeapon => GetEquippedItem(ItemCategoryType.Weapon);

    public Item? EquippedShield => GetEquippedItem(ItemCategoryType.Shield);

    public Item? EquippedAccessory => GetEquippedItem(ItemCategoryType.Accessory);

    public int Level => MasterRepository.PlayerExps.Where(row => row.Exp <= Exp).Select(row => row.Level).Append(1).Max();

    public bool IsEquipItem(Item item) => EquipmentItemIds?.Contains(item.Id) ?? false;

    private Item GetItem(int id) => Items.FirstOrDefault(item => item.Item.Id == id)?.Item
        ?? throw new InvalidOperationException($"Item {id} is worn but not carried.");

    private Item? GetEquippedItem(ItemCategoryType category) => EquippedItems.FirstOrDefault(item => item.KnownItemMaster.Type == category);
}
