/*
 * Runs the player's menus as coroutines that open dialogs through MainSystem, wait for the answer
 * and pass the chosen act back to it. The bag and the menu start only from GameState.WaitInput and
 * move the state away from it, which keeps a second one from opening. Both can lead to
 * ShowFootCommandWindow, which looks for an item, a trap or stairs under the player. Whoever backs
 * out gets WaitInput again; once an act is handed to MainSystem, these methods leave the state
 * alone.
 */
using System.Collections;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The bag, the menu, and what lies underfoot: here the player chooses what to do. No turn passes before he has.</summary>
internal sealed class RunMenus(MainSystem sys)
{
    private Player Player => sys.Player;

    public IEnumerator OnClickItemButtonIterator(bool isCrystal, CancellationToken ct)
    {
        // A click that comes during a turn or while another window is open is dropped, not queued.
        if (sys.GameState != GameState.WaitInput)
        {
            yield break;
        }

        sys.Play(SoundEffects.PlayerDisplayItemWindow);
        sys.ChangeGameState(GameState.DisplayItemWindow);
        // These values outlive a round of the loop, so that the bag can be rebuilt as it was. No
        // item is selected in the first round.
        var scrollPosition = 1f;
        DungeonItem? item = null;
        while (!ct.IsCancellationRequested)
        {
            var selection = sys.Choose<DungeonItemSelectionDialogResult>(
                sys.Dialogs.CreateDungeonItemSelection(Player, isCrystal, scrollPosition, sys.CanCaptureEnemyDungeon, item));
            // The result is there only once the dialog has closed, so it is read after the yield.
            yield return selection;
            var result = selection.Result;
            switch (result.Type)
            {
                case DungeonItemSelectionDialogResult.ResultType.Close:
                    sys.ChangeGameState(GameState.WaitInput);
                    yield break;
                case DungeonItemSelectionDialogResult.ResultType.ShowFoot:
                    // The state has to go back first: ShowFootCommandWindow turns away any state
                    // but WaitInput and DisplayDialog, and would do nothing under
                    // DisplayItemWindow.
                    sys.ChangeGameState(GameState.WaitInput);
                    // The answer is ignored, because the bag stays closed whether or not something
                    // lies there.
                    yield return ShowFootCommandWindow(static _ => { }, ct);
                    yield break;
                case DungeonItemSelectionDialogResult.ResultType.DungeonShop:
                    yield return sys.ShowDialog(sys.Dialogs.CreateDungeonShop(sys.ObtainFromShop));
                    // Skips the operation dialog, as no item was chosen, and opens the bag again
                    // with the tab, scroll position and item of the round before.
                    continue;
            }

            // Whoever steps back finds the bag as he left it.
            (isCrystal, scrollPosition, item) = (result.SelectedCrystalTab, result.ScrollPosition, result.SelectedItem!);
            var operation = sys.Choose<ItemActionType>(
                sys.Dialogs.CreateDungeonItemOperation(Player, item, isPutting: false, () => sys.FindFieldItem(Player.Loc)));
            yield return operation;
            // Close falls through to the next round and shows the bag again. Any other choice ends
            // the loop, and the state is left to the act.
            if (operation.Result != ItemActionType.Close)
            {
                ExecutePlayerItemAction(operation.Result, item);
                yield break;
            }
        }
    }

    public IEnumerator ShowOtherMenuDialogIterator(CancellationToken ct)
    {
        if (sys.GameState != GameState.WaitInput)
        {
            yield break;
        }

        sys.ChangeGameState(GameState.DisplayDialog);
        var menu = sys.Choose<DungeonMenuDialogResult>(sys.Dialogs.CreateDungeonMenu(sys.IsTutorialDungeon));
        yield return menu;
        // The result may be null when nothing was chosen; no case matches then, and the state is
        // reset below.
        switch (menu.Result?.Type)
        {
            case DungeonMenuType.ShowFoot:
                // An iterator can't return a value to the one who yields on it, so the answer
                // comes through the callback.
                var wasExecuted = false;
                yield return ShowFootCommandWindow(value => wasExecuted = value, ct);
                // The foot dialog or the act chosen in it has already dealt with the state, and
                // setting WaitInput here could cut into an act or an open selection. With nothing
                // underfoot the reset below is still needed.
                if (wasExecuted)
                {
                    yield break;
                }

                break;
            case DungeonMenuType.ShowStatus:
                yield return sys.ShowDialog(sys.CreateStatus());
                break;
            case DungeonMenuType.ShowMessageHistory:
                yield return sys.ShowDialog(sys.Dialogs.CreateDungeonMessageHistory(sys.Msg.Messages.Reverse()));
                break;
            case DungeonMenuType.ShowSettings:
                yield return sys.ShowDialog(sys.Dialogs.CreateDungeonSetting());
                break;
            case DungeonMenuType.ShowEnemyGallery:
                yield return sys.ShowGallery(GalleryMasterType.Enemy);
                break;
            case DungeonMenuType.ShowItemGallery:
                yield return sys.ShowGallery(GalleryMasterType.Item);
                break;
            case DungeonMenuType.ShowEquipmentGallery:
                yield return sys.ShowGallery(GalleryMasterType.Equipment);
                break;
            case DungeonMenuType.ShowDungeonInterruption:
                var isLeaving = sys.Ask(TermDefinition.DungeonPage.ConfirmInterruption);
                yield return isLeaving;
                if (isLeaving.Result)
                {
                    // Leaving ends the iterator without going back to WaitInput, so the floor
                    // takes no more input from here; giving up does the same.
                    sys.QuitDungeon(isSaveInterruptionData: true);
                    yield break;
                }

                break;
            case DungeonMenuType.ShowDungeonGiveUp:
                var isGivingUp = ConfirmGiveUp();
                yield return isGivingUp;
                if (isGivingUp.Result)
                {
                    sys.GiveUpDungeon();
                    yield break;
                }

                break;
        }

        // Reached after the dialogs that only show something, after a refused confirmation, and
        // when nothing was chosen or found underfoot.
        sys.ChangeGameState(GameState.WaitInput);
    }

    /// <summary>The callback is told whether there was anything underfoot.</summary>
    public IEnumerator ShowFootCommandWindow(Action<bool> setWasExecuted, CancellationToken ct)
    {
        // DisplayDialog is accepted too, because the menu calls this while its own state is still
        // set. The checks below run in order and the first hit wins: an item hides a trap or
        // stairs on the same place.
        if (sys.GameState is not (GameState.WaitInput or GameState.DisplayDialog))
        {
            setWasExecuted(false);
        }
        else if (sys.FindFieldItem(Player.Loc) is { } fieldItem)
        {
            // Set before the dialog opens, so the item counts as checked even if the player closes
            // it without acting.
            fieldItem.IsChecked = true;
            yield return ShowFieldItemOperationDialogIterator(fieldItem);
            setWasExecuted(true);
        }
        else if (sys.FindFieldTrap(Player.Loc) is { } trap && (trap.Visible || trap.IsDiscovered))
        {
            yield return ShowTrapOperationDialogIterator(trap);
            setWasExecuted(true);
        }
        else if (Player.Loc == sys.Floor.StairsLoc && sys.Floor.IsStairsVisible)
        {
            sys.ChangeGameState(GameState.ConfirmStairsDialog);
            yield return sys.ConfirmDownStairsIterator(GameState.WaitInput);
            setWasExecuted(true);
        }
        else
        {
            // The state isn't touched here: the bag has already reset it, and the menu does so
            // after the callback reports false.
            sys.Message(TermDefinition.DungeonPage.ThereIsNothingOnYourFeet);
            setWasExecuted(false);
        }
    }

    /// <summary>
    /// Close has been handled by the caller and must not arrive here, or it ends in the exception.
    /// </summary>
    private void ExecutePlayerItemAction(ItemActionType actionType, DungeonItem item)
    {
        switch (actionType)
        {
            case ItemActionType.Use:
                sys.ExecutePlayerUseItem(item, targetItemInReplay: null);
                break;
            case ItemActionType.Throw:
                sys.ExecutePlayerThrowItem(item, isHitFeedInReplay: false);
                break;
            case ItemActionType.Put:
                sys.ExecutePlayerPutItem(item);
                break;
            case ItemActionType.Exchange:
                // Relies on an item lying under the player, as the lookup's null is not checked.
                sys.ExecutePlayerSwapItem(item, sys.FindFieldItem(Player.Loc)!);
                break;
            case ItemActionType.Identify:
                sys.ExecutePlayerIdentifyItem(GetIdentifyScroll(), item, footFieldItem: null, isFromIdentifyCommand: true);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(actionType), actionType, "The bag doesn't offer this.");
        }
    }

    /// <summary>
    /// Finds the scroll by its skill, not by its name or id. Identifying consults this before
    /// anything else happens, so without such an item the command throws and no act is started.
    /// </summary>
    private DungeonItem GetIdentifyScroll() =>
        Player.FindItem(SkillType.IdentifyItem) ?? throw new InvalidOperationException("所持アイテムに鑑定の巻物がありません");

    /// <summary>Asks twice where there is something to lose.</summary>
    private async Task<bool> ConfirmGiveUp() => sys.IsPuzzleDungeon
        ? await sys.Ask(TermDefinition.DungeonPage.ConfirmGiveUpPuzzle)
        : await sys.Ask(sys.IsBossRushDungeon ? TermDefinition.DungeonPage.ConfirmGiveUpBossRush : TermDefinition.DungeonPage.ConfirmGiveUp, costlyAnswer: true)
            && await sys.Ask(TermDefinition.DungeonPage.ConfirmGiveUpAgain, costlyAnswer: true);

    private IEnumerator ShowFieldItemOperationDialogIterator(FieldItemContentModel fieldItem)
    {
        sys.ChangeGameState(GameState.DisplayFootItemCommandWindow);
        var operation = sys.Choose<ItemActionType>(sys.Dialogs.CreateDungeonItemOperation(Player, fieldItem.Item, isPutting: true, () => fieldItem));
        yield return operation;
        ExecutePlayerFootItemAction(operation.Result, fieldItem);
    }

    /// <summary>
    /// The order of the cases matters. Close comes before the mimic, so a player who backs out
    /// doesn't meet it; any other choice on a mimic leads to the encounter, whatever was picked.
    /// </summary>
    private void ExecutePlayerFootItemAction(ItemActionType actionType, FieldItemContentModel fieldItem)
    {
        switch (actionType)
        {
            case ItemActionType.Close:
                sys.ChangeGameState(GameState.WaitInput);
                break;
            case var _ when fieldItem.Item.IsMimic:
                sys.ExecutePlayerEncounterMimic(fieldItem);
                break;
            case ItemActionType.Use:
                sys.ExecutePlayerUseFootItem(fieldItem, targetItemInReplay: null);
                break;
            case ItemActionType.Throw:
                sys.ExecutePlayerThrowFootItem(fieldItem, isHitFeedInReplay: false);
                break;
            case ItemActionType.Take:
                sys.ExecutePlayerTakeFootItem(fieldItem);
                break;
            case ItemActionType.Exchange:
                // This method can't yield, so the selection runs as a routine of its own and the
                // foot dialog's iterator ends without waiting for it. The state stays
                // DisplayFootItemCommandWindow until that routine settles it.
                sys.Run(ShowSwapItemDialogIterator(fieldItem));
                break;
            case ItemActionType.Identify:
                sys.ExecutePlayerIdentifyFootItem(GetIdentifyScroll(), fieldItem, isFromIdentifyCommand: true);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(actionType), actionType, "What lies on the floor doesn't offer this.");
        }
    }

    /// <summary>Crystals change places with crystals, other things with what is in the bag.</summary>
    private IEnumerator ShowSwapItemDialogIterator(FieldItemContentModel fieldItem)
    {
        var isCrystal = fieldItem.Item.IsCrystal;
        var selection = sys.Choose<DungeonItem>(sys.Dialogs.CreateDungeonTargetItemSelection(
            DungeonItemOperationMode.Normal, isCrystal ? Player.Crystals : Player.Items, Player.IsEquipItem));
        yield return selection;
        // No result means that the player backed out; nothing is swapped, and input has to be
        // opened again here because no caller is waiting.
        if (selection.Result is { } chosen)
        {
            sys.ExecutePlayerSwapItem(chosen, fieldItem);
        }
        else
        {
            sys.ChangeGameState(GameState.WaitInput);
        }
    }

    private IEnumerator ShowTrapOperationDialogIterator(FieldTrap fieldTrap)
    {
        sys.ChangeGameState(GameState.DisplayFootTrapCommandWindow);
        var operation = sys.Choose<TrapActionType>(sys.Dialogs.CreateDungeonTrapOperation(fieldTrap.Trap));
        yield return operation;
        ExecutePlayerFootTrapAction(operation.Result, fieldTrap);
    }

    /// <summary>
    /// Any answer but Fire counts as closing the dialog.
    /// </summary>
    private void ExecutePlayerFootTrapAction(TrapActionType actionType, FieldTrap fieldTrap)
    {
        if (actionType == TrapActionType.Fire)
        {
            sys.ExecutePlayerFireTrapByFootCommand(fieldTrap);
        }
        else
        {
            sys.ChangeGameState(GameState.WaitInput);
        }
    }
}
