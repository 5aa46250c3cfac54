using System.Collections;
using static Pelvane.Gloamvale.TermDefinition;

namespace InGame;

/// <content>What the player does with items and with what lies at his feet.</content>
public sealed partial class MainSystem
{
    /// <summary>Asks for a target where the item needs one; a replay hands in the one that was chosen then.</summary>
    public void ExecutePlayerUseItem(DungeonItem item, DungeonItem? targetItemInReplay)
    {
        if (!ValidateCanUseItem(item, isFromIdentifyCommand: false))
        {
            ChangeGameState(GameState.WaitInput);
        }
        else if (item.SkillExecuteType == SkillExecuteType.TargetSelection)
        {
            UseOnTarget(item, targetItemInReplay, target => item.SkillId == SkillType.IdentifyItem
                ? CreateIdentification(item, target, footFieldItem: null, isFromIdentifyCommand: false)
                : new ActPlayerUseItem(Player, item, target));
        }
        else
        {
            Execute(item.Type switch
            {
                ItemCategoryType.Weapon or ItemCategoryType.Shield or ItemCategoryType.Arrow or ItemCategoryType.Accessory =>
                    new ActPlayerEquipItem(Player, item),
                ItemCategoryType.Wand => new ActPlayerUseWand(Player, item, FindWandTarget()),
                _ => new ActPlayerUseItem(Player, item, null),
            });
        }
    }

    /// <inheritdoc cref="ExecutePlayerUseItem"/>
    public void ExecutePlayerUseFootItem(FieldItemContentModel fieldItem, DungeonItem? targetItemInReplay)
    {
        var item = fieldItem.Item;
        if (!ValidateCanUseItem(item, isFromIdentifyCommand: false))
        {
            ChangeGameState(GameState.WaitInput);
            return;
        }

        if (item.SkillExecuteType == SkillExecuteType.TargetSelection)
        {
            UseOnTarget(item, targetItemInReplay, target =>
            {
                AcquiredItem(item);
                return item.SkillId == SkillType.IdentifyItem
                    ? CreateIdentification(item, target, fieldItem, isFromIdentifyCommand: false)
                    : new ActPlayerUseFootItem(Player, fieldItem, target);
            });
            return;
        }

        Act act = item.Type switch
        {
            ItemCategoryType.Food or ItemCategoryType.Potion or ItemCategoryType.Magic or ItemCategoryType.Crystal =>
                new ActPlayerUseFootItem(Player, fieldItem, null),
            ItemCategoryType.Wand => new ActPlayerUseFootWand(Player, fieldItem, FindWandTarget()),
            _ => throw new InvalidOperationException(
                $"足元のアイテムに対して、このタイプのアイテムは使用できません: Name:{item.Master.Name} Type:{item.Type}"),
        };
        AcquiredItem(item);
        Execute(act);
    }

    /// <summary>Says why an item can't be used now. A replay only repeats what was possible.</summary>
    public bool ValidateCanUseItem(DungeonItem useItem, bool isFromIdentifyCommand)
    {
        if (IsReplaying || FindRefusal(useItem, isFromIdentifyCommand) is not { } refusal)
        {
            return true;
        }

        Message(refusal);
        return false;
    }

    public void ExecutePlayerIdentifyItem(
        DungeonItem useItem, DungeonItem targetItem, FieldItemContentModel? footFieldItem, bool isFromIdentifyCommand) =>
        ExecuteOrWait(CreateIdentification(useItem, targetItem, footFieldItem, isFromIdentifyCommand));

    public void ExecutePlayerIdentifyFootItem(DungeonItem useItem, FieldItemContentModel targetFootFieldItem, bool isFromIdentifyCommand) =>
        ExecuteOrWait(ValidateCanUseItem(useItem, isFromIdentifyCommand)
            ? new ActPlayerIdentifyFootItem(Player, useItem, targetFootFieldItem)
            : null);

    public void ExecutePlayerPutItem(DungeonItem item)
    {
        if (!CanPlaceItem(Player.Loc))
        {
            Refuse(DungeonPage.CanNotPutItem);
            return;
        }

        Execute(new ActPlayerPutItem(Player, item));
    }

    public void ExecutePlayerSwapItem(DungeonItem baggageItem, FieldItemContentModel fieldItem)
    {
        if (fieldItem.Item.IsMimic)
        {
            ExecutePlayerEncounterMimic(fieldItem);
        }
        else if (fieldItem.Item.IsGold)
        {
            Refuse(DungeonPage.CanNotSwapGold);
        }
        else
        {
            Execute(new ActPlayerSwapFootItem(Player, baggageItem.Id, fieldItem));
        }
    }

    public void ExecutePlayerTakeFootItem(FieldItemContentModel fieldItem) => Execute(new ActPlayerTakeFootItem(Player, fieldItem));

    /// <summary>Arrows are shot one at a time.</summary>
    public void ExecutePlayerThrowItem(DungeonItem item, bool isHitFeedInReplay)
    {
        if (!item.IsArrow)
        {
            Execute(new ActPlayerThrowItem(Player, item, FindThrowTarget(), isHitFeedInReplay));
            return;
        }

        var arrow = item.Value > 1 ? item.RemoveOne() : Player.RemoveItem(item)!;
        Execute(CreateActPlayerShoot(arrow, ShootArrowCauseType.Owned, item.Id));
    }

    /// <inheritdoc cref="ExecutePlayerThrowItem"/>
    public void ExecutePlayerThrowFootItem(FieldItemContentModel fieldItem, bool isHitFeedInReplay)
    {
        var item = fieldItem.Item;
        if (!item.IsArrow)
        {
            Execute(new ActPlayerThrowFootItem(Player, fieldItem, FindThrowTarget(), isHitFeedInReplay));
            return;
        }

        var arrow = item;
        if (item.Value > 1)
        {
            arrow = item.RemoveOne();
        }
        else
        {
            RemoveFieldItem(fieldItem);
        }

        Execute(CreateActPlayerShoot(arrow, ShootArrowCauseType.FootPlaced, item.Id));
    }

    public void ExecutePlayerFireTrapByFootCommand(FieldTrap fieldTrap) =>
        Execute(new ActPlayerFireTrap(Player, fieldTrap, fromFootCommand: true));

    public void ExecutePlayerEncounterMimic(FieldItemContentModel fieldItem) =>
        Execute(new ActPlayerEncounterMimic(Player, fieldItem));

    /// <summary>Saves the run at once, since the goods are paid for.</summary>
    internal void ObtainFromShop(RewardItem goods)
    {
        AddPlayerItem(DungeonItemFactory.Create(goods.ItemMaster!, null, Random, ItemIdentificationType.All));

        // The snapshot holds the bag in its present order, which the next record must not sort again.
        ReplayManager.Restore(itemSorted: false);
        SaveSnapshot();
        _model.ProductModel.SettlePayment();
    }

    private FindFrontResult FindWandTarget() => FindFrontEnemy(Player.Loc, Player.Dir, DungeonSettingMaster.PlayerWandRange);

    private FindFrontResult FindThrowTarget() => FindFrontEnemy(Player.Loc, Player.Dir, DungeonSettingMaster.PlayerThrowItemRange);

    private void Refuse(string reason)
    {
        Message(reason);
        ChangeGameState(GameState.WaitInput);
    }

    private void ExecuteOrWait(Act? act)
    {
        if (act is null)
        {
            ChangeGameState(GameState.WaitInput);
        }
        else
        {
            Execute(act);
        }
    }

    /// <summary>Null when the scroll can't be read now.</summary>
    private ActPlayerIdentifyItem? CreateIdentification(
        DungeonItem useItem, DungeonItem targetItem, FieldItemContentModel? footFieldItem, bool isFromIdentifyCommand) =>
        ValidateCanUseItem(useItem, isFromIdentifyCommand)
            ? new ActPlayerIdentifyItem(Player, useItem, targetItem, footFieldItem)
            : null;

    // Without a target nothing is used up and no turn passes.
    private void UseOnTarget(DungeonItem item, DungeonItem? targetInReplay, Func<DungeonItem, Act?> createAct)
    {
        if (targetInReplay is not null)
        {
            ExecuteOrWait(createAct(targetInReplay));
            return;
        }

        Run(SelectTarget());

        IEnumerator SelectTarget()
        {
            var selection = SelectedItemAsync(item.SkillId);
            yield return selection;
            ExecuteOrWait(selection.Result is { } target ? createAct(target) : null);
        }
    }

    private string? FindRefusal(DungeonItem item, bool isFromIdentifyCommand)
    {
        if (Player.IsBlindness && item.IsMagic)
        {
            return DungeonPage.CanNotUseMagic;
        }

        var sealedFormat = Player.IsStatus(StatusType.Seal)
            ? item.Type switch
            {
                ItemCategoryType.Food => DungeonPage.CanNotUseFoodMessageFormat,
                ItemCategoryType.Potion => DungeonPage.CanNotUsePotionMessageFormat,
                ItemCategoryType.Magic => isFromIdentifyCommand ? DungeonPage.CanNotUseMagic : DungeonPage.CanNotUseMagicMessageFormat,
                ItemCategoryType.Crystal => DungeonPage.CanNotUseCrystalMessageFormat,
                _ => null,
            }
            : null;
        if (sealedFormat is not null)
        {
            return string.Format(sealedFormat, MessageManager.MessageItemName(item));
        }

        return item.SkillId switch
        {
            SkillType.CrystalNoEffectDowngradeEquippedShield when Player.EquippedShield is null => DungeonPage.NotEquippedShieldMessage,
            SkillType.CrystalNoEffectDowngradeEquippedShield => IsShieldGuarded() ? DungeonPage.OverlappedEffectMessage : null,
            SkillType.UpgradeEquippedSheild => FindUpgradeRefusal(item, Player.EquippedShield, DungeonPage.NotEquippedShieldMessage),
            SkillType.UpgradeEquippedWeapon => FindUpgradeRefusal(item, Player.EquippedWeapon, DungeonPage.NotEquippedWeaponMessage),
            _ => null,
        };
    }

    private bool IsShieldGuarded() =>
        Player.EquippedShield!.GetAbilitySumValue(AbilityType.NoEffectDowngradeEquippedShield) >= 100;

    // Who doesn't know the scroll may waste it.
    private static string? FindUpgradeRefusal(DungeonItem scroll, DungeonItem? equipment, string notEquipped) => equipment switch
    {
        null => scroll.IsUnidentified ? null : notEquipped,
        _ when equipment.CanUpgradeStrength() => null,
        _ => string.Format(DungeonPage.UpgradeLimitMessageFormat, equipment.DisplayNameWithColor),
    };
}
