using Pelvane.Gloamvale.Pages.Dungeon;

namespace InGame;

/// <content>Items that work on another item, which the player chooses.</content>
public sealed partial class MainSystem
{
    /// <summary>The things in the bag that a skill can work on.</summary>
    public IEnumerable<DungeonItem> FindTargets(SkillType skillType) => skillType switch
    {
        // One potion or scroll of each kind is enough, since the others become known with it.
        SkillType.IdentifyItem => Player.Items
            .Where(static item => item.IsUnidentified && CanIdentify(item.Type))
            .DistinctBy(static item => item.IsPotion || item.IsMagic ? (item.MasterId, 0) : (0, item.Id)),
        SkillType.RemoveCurse => Player.Items.Where(static item => item is { IsCursed: true, IsUnidentified: false }),
        SkillType.RepairEquipment =>
            Player.Items.Where(static item => (item.IsWeapon || item.IsShield) && item is { IsUnidentified: false, Value: < 0 }),
        SkillType.CrystalRedrawBonusAbility => Player.Items.Where(static item => item is { IsUnidentified: false, BonusAbility: not null }),
        SkillType.CrystalIncreaseUsageCountForWand =>
            Player.Items.Where(item => item.IsWand && item.Value < DungeonSettingMaster.IncreaseUpperLimit),
        _ => [],
    };

    private static bool CanIdentify(ItemCategoryType category)
    {
        switch (category)
        {
            case ItemCategoryType.Weapon or ItemCategoryType.Shield or ItemCategoryType.Wand or ItemCategoryType.Accessory:
            case ItemCategoryType.Potion or ItemCategoryType.Magic:
                return true;
            case ItemCategoryType.Arrow or ItemCategoryType.Food or ItemCategoryType.Gold:
                return false;
            default:
                Log.Warning($"不正なアイテムカテゴリ: {category}");
                return false;
        }
    }

    /// <summary>Asks for the item that a skill works on; null when there is none or the player thinks better of it.</summary>
    private async Task<DungeonItem?> SelectedItemAsync(SkillType skillType)
    {
        var targets = FindTargets(skillType).ToArray();
        if (skillType == SkillType.IdentifyItem && targets.Length == 0)
        {
            Message(TermDefinition.DungeonPage.YouDoNotHaveUnidentifiedItem);
            return null;
        }

        return skillType switch
        {
            SkillType.IdentifyItem => await SelectItemAsync(DungeonItemOperationMode.IdentifyItem, targets),
            SkillType.RemoveCurse => await SelectItemAsync(DungeonItemOperationMode.RemoveCurse, targets),
            SkillType.RepairEquipment => await SelectItemAsync(DungeonItemOperationMode.RepairEquipment, targets),
            SkillType.CrystalRedrawBonusAbility => await SelectItemAsync(DungeonItemOperationMode.RedrawBonusAbility, targets),
            SkillType.CrystalIncreaseUsageCountForWand =>
                await SelectItemAsync(DungeonItemOperationMode.IncreaseUsageCountForWand, targets),
            _ => null,
        };
    }

    private async Task<DungeonItem?> SelectItemAsync(DungeonItemOperationMode mode, DungeonItem[] items)
    {
        if (items.Length == 0)
        {
            await ShowText(mode switch
            {
                DungeonItemOperationMode.RedrawBonusAbility => TermDefinition.DungeonPage.YouDoNotHaveAvailableShuffleItem,
                DungeonItemOperationMode.IncreaseUsageCountForWand => TermDefinition.DungeonPage.YouDoNotHaveTargetedWand,
                _ => TermDefinition.DungeonPage.YouDoNotHaveCursedItem,
            });
            return null;
        }

        while (await Choose<DungeonItem>(DialogModelFactory.CreateDungeonTargetItemSelection(mode, items)) is { } item)
        {
            // What crystals do can't be undone, so the player sees the item once more.
            if (mode is not (DungeonItemOperationMode.RedrawBonusAbility or DungeonItemOperationMode.IncreaseUsageCountForWand)
                || await Choose<ItemActionType>(DialogModelFactory.CreateDungeonItemOperation(mode, Player, item)) == ItemActionType.Use)
            {
                return item;
            }
        }

        return null;
    }
}
