using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;

namespace InGame;

/// <content>Items that work on another item, which the player chooses.</content>
public sealed partial class MainSystem
{
    /// <summary>Asks for the item that a skill works on; null when there is none or the player thinks better of it.</summary>
    private async Task<DungeonItem?> SelectedItemAsync(SkillType skillType)
    {
        switch (skillType)
        {
            case SkillType.IdentifyItem when !FindUnknownItems().Any():
                Message(TermDefinition.DungeonPage.YouDoNotHaveUnidentifiedItem);
                return null;
            case SkillType.IdentifyItem:
                return await SelectItemAsync(DungeonItemOperationMode.IdentifyItem, FindUnknownItems());
            case SkillType.RemoveCurse:
                return await SelectItemAsync(
                    DungeonItemOperationMode.RemoveCurse, Player.Items.Where(static item => item is { IsCursed: true, IsUnidentified: false }));
            case SkillType.RepairEquipment:
                return await SelectItemAsync(
                    DungeonItemOperationMode.RepairEquipment,
                    Player.Items.Where(static item => (item.IsWeapon || item.IsShield) && item is { IsUnidentified: false, Value: < 0 }));
            case SkillType.CrystalRedrawBonusAbility:
                return await SelectItemAsync(
                    DungeonItemOperationMode.RedrawBonusAbility,
                    Player.Items.Where(static item => item is { IsUnidentified: false, BonusAbility: not null }));
            case SkillType.CrystalIncreaseUsageCountForWand:
                return await SelectItemAsync(
                    DungeonItemOperationMode.IncreaseUsageCountForWand,
                    Player.Items.Where(item => item.IsWand && item.Value < DungeonSettingMaster.IncreaseUpperLimit));
            default:
                return null;
        }
    }

    /// <summary>One potion or scroll of each kind is enough, since the others become known with it.</summary>
    private IEnumerable<DungeonItem> FindUnknownItems() => Player.Items
        .Where(static item => item.IsUnidentified && (item.IsWeapon || item.IsShield || item.IsWand || item.IsAccessory || item.IsPotion || item.IsMagic))
        .DistinctBy(static item => item.IsPotion || item.IsMagic ? (item.MasterId, 0) : (0, item.Id));

    private async Task<DungeonItem?> SelectItemAsync(DungeonItemOperationMode mode, IEnumerable<DungeonItem> candidates)
    {
        var items = candidates.ToArray();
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
