using System.Collections;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;

namespace InGame;

/// <content>What the player does with what lies at his feet: an item, else a trap, else the stairs.</content>
public sealed partial class MainSystem
{
    /// <summary>The callback is told whether there was anything underfoot.</summary>
    private IEnumerator ShowFootCommandWindow(Action<bool> setWasExecuted, CancellationToken ct)
    {
        if (_gameState is not (GameState.WaitInput or GameState.DisplayDialog))
        {
            setWasExecuted(false);
        }
        else if (FindFieldItem(Player.Loc) is { } fieldItem)
        {
            fieldItem.IsChecked = true;
            yield return ShowFieldItemOperationDialogIterator(fieldItem);
            setWasExecuted(true);
        }
        else if (FindFieldTrap(Player.Loc) is { } trap && (trap.Visible || trap.IsDiscovered))
        {
            yield return ShowTrapOperationDialogIterator(trap);
            setWasExecuted(true);
        }
        else if (Player.Loc == _floor.StairsLoc && _floor.IsStairsVisible)
        {
            ChangeGameState(GameState.ConfirmStairsDialog);
            yield return ConfirmDownStairsIterator(GameState.WaitInput);
            setWasExecuted(true);
        }
        else
        {
            Message(TermDefinition.DungeonPage.ThereIsNothingOnYourFeet);
            setWasExecuted(false);
        }
    }

    private IEnumerator ShowFieldItemOperationDialogIterator(FieldItemContentModel fieldItem)
    {
        ChangeGameState(GameState.DisplayFootItemCommandWindow);
        var operation = Choose<ItemActionType>(DialogModelFactory.CreateDungeonItemOperation(Player, fieldItem.Item, isPutting: true, () => fieldItem));
        yield return operation;
        ExecutePlayerFootItemAction(operation.Result, fieldItem);
    }

    private void ExecutePlayerFootItemAction(ItemActionType actionType, FieldItemContentModel fieldItem)
    {
        switch (actionType)
        {
            case ItemActionType.Close:
                ChangeGameState(GameState.WaitInput);
                break;
            case var _ when fieldItem.Item.IsMimic:
                ExecutePlayerEncounterMimic(fieldItem);
                break;
            case ItemActionType.Use:
                ExecutePlayerUseFootItem(fieldItem, targetItemInReplay: null);
                break;
            case ItemActionType.Throw:
                ExecutePlayerThrowFootItem(fieldItem, isHitFeedInReplay: false);
                break;
            case ItemActionType.Take:
                ExecutePlayerTakeFootItem(fieldItem);
                break;
            case ItemActionType.Exchange:
                Run(ShowSwapItemDialogIterator(fieldItem));
                break;
            case ItemActionType.Identify:
                ExecutePlayerIdentifyFootItem(GetIdentifyScroll(), fieldItem, isFromIdentifyCommand: true);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(actionType), actionType, "What lies on the floor doesn't offer this.");
        }
    }

    /// <summary>Crystals change places with crystals, other things with what is in the bag.</summary>
    private IEnumerator ShowSwapItemDialogIterator(FieldItemContentModel fieldItem)
    {
        var isCrystal = fieldItem.Item.IsCrystal;
        var selection = Choose<DungeonItem>(DialogModelFactory.CreateDungeonTargetItemSelection(
            DungeonItemOperationMode.Normal, isCrystal ? Player.Crystals : Player.Items, Player.IsEquipItem));
        yield return selection;
        if (selection.Result is { } chosen)
        {
            ExecutePlayerSwapItem(chosen, fieldItem);
        }
        else
        {
            ChangeGameState(GameState.WaitInput);
        }
    }

    private IEnumerator ShowTrapOperationDialogIterator(FieldTrap fieldTrap)
    {
        ChangeGameState(GameState.DisplayFootTrapCommandWindow);
        var operation = Choose<TrapActionType>(DialogModelFactory.CreateDungeonTrapOperation(fieldTrap.Trap));
        yield return operation;
        ExecutePlayerFootTrapAction(operation.Result, fieldTrap);
    }

    private void ExecutePlayerFootTrapAction(TrapActionType actionType, FieldTrap fieldTrap)
    {
        if (actionType == TrapActionType.Fire)
        {
            ExecutePlayerFireTrapByFootCommand(fieldTrap);
        }
        else
        {
            ChangeGameState(GameState.WaitInput);
        }
    }
}
