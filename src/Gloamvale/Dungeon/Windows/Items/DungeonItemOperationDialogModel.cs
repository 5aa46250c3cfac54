using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>One item, and what can be done with it.</summary>
/// <param name="player">Who does it.</param>
/// <param name="item">The item.</param>
/// <param name="isPutting">Whether it lies at the player's feet instead of being in the bag.</param>
/// <param name="getFootItem">Finds what lies at the player's feet.</param>
public sealed class DungeonItemOperationDialogModel(Player player, DungeonItem item, bool isPutting, Func<FieldItemContentModel?> getFootItem)
{
    /// <summary>Only asks whether a skill shall work on the item.</summary>
    public DungeonItemOperationDialogModel(DungeonItemOperationMode mode, Player player, DungeonItem item)
        : this(player, item, isPutting: false, static () => null) => Mode = mode;

    public DungeonItemOperationMode Mode { get; }

    public bool IsConfirmation => Mode is DungeonItemOperationMode.RedrawBonusAbility or DungeonItemOperationMode.IncreaseUsageCountForWand;

    public DungeonItem Item => item;

    public bool IsEquipped { get; } = player.IsEquipItem(item);

    public ItemThumbnailContentModel Thumbnail => item.ToThumbnail(IsEquipped);

    public string ItemName => item.DisplayNameWithColor;

    public string ItemDescription => item.Desc;

    public bool IsPutting => isPutting;

    public bool CanThrow => item.Type is not (ItemCategoryType.Gold or ItemCategoryType.Crystal);

    /// <summary>What lies on the floor can't be put on.</summary>
    public bool CanUse => item.CanEquip ? !isPutting : item.Type is not (ItemCategoryType.Gold or ItemCategoryType.Feed);

    /// <summary>Crystals change places with crystals only.</summary>
    public bool CanExchangeItem => getFootItem() is { Item: var other }
        && other.IsCrystal == item.IsCrystal
        && (item.IsCrystal ? player.Crystals : player.Items).Count > 0;

    /// <summary>How many scrolls could tell more about the item.</summary>
    public int IdentifyCount => item.IsUnidentified ? player.Items.Count(static other => other.HasSkill(SkillType.IdentifyItem)) : 0;

    /// <summary>Whether the player knows anything of what the item does.</summary>
    public bool IsDisplayComparisonText => !item.IsUnidentified
        || item.Type is ItemCategoryType.Weapon or ItemCategoryType.Shield
        || (item.IsAccessory && item.IdentificationState == ItemIdentificationState.IdentifiedIndirectly);

    /// <summary>What the item does, as far as the player knows, and how it compares with what is worn.</summary>
    public string ComparisonText
    {
        get
        {
            if (!IsDisplayComparisonText)
            {
                return "";
            }

            var isKnown = !item.IsUnidentified;
            var effects = ItemExtensions.GetEffectiveText(item.Master, item.ToItem(), item.TemporaryAbility, isKnown);
            var comparison = item.Type switch
            {
                ItemCategoryType.Weapon => Compare(TermDefinition.Common.Attack, player.EquippedWeapon),
                ItemCategoryType.Shield => Compare(TermDefinition.Common.Defence, player.EquippedShield),
                _ => "",
            };
            return (effects + comparison).TrimEnd();

            string Compare(string name, DungeonItem? worn) => TermExtensions.FormatComparisonText(
                name,
                worn is null ? 0 : Math.Max(0, worn.Strength + worn.Value),
                Math.Max(0, item.Strength + (isKnown ? item.Value : 0)),
                !isKnown);
        }
    }
}
