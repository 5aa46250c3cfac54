using System.Collections;
using Pelvane.Gloamvale;
using Quarn;

namespace InGame;

/// <content>
/// A recorded run plays again: its floor is restored, the player's choices come from the record, and everything else is
/// worked out anew by the same rules.
/// </content>
public sealed partial class MainSystem
{
    private void PlayNextRecord()
    {
        ChangeGameState(GameState.ReplayWaiting);
        var records = ReplayManager.ReplayRecords;
        if (!records.HasNext())
        {
            Run(TerminateReplay());
            return;
        }

        var record = records.Next();
        if (record.ItemSorted)
        {
            Player.SortItems();
        }

        Run(PlayRecord(record));
    }

    /// <summary>A record that leads to no act belongs to other tables than these.</summary>
    private IEnumerator PlayRecord(PlayerActRecord record)
    {
        var play = ExecuteReplay(record);
        while (!play.IsCompleted)
        {
            yield return null;
        }

        if (play.Exception is { } exception)
        {
            Log.Warning($"The replay can't go on with {record} in turn {FloorTurnCount} of floor {FloorNumber}: {exception.InnerException?.Message}");
        }

        if (_gameState == GameState.ReplayWaiting)
        {
            yield return TerminateMismatchedReplay();
        }
    }

    private async Task ExecuteReplay(PlayerActRecord record)
    {
        var (type, dir, arg1, arg2, _) = record;
        switch (type)
        {
            // Who meets a mimic by a confused step has drawn the direction, as with any other step.
            case PlayerActType.Move or PlayerActType.MoveButShadowbind:
            case PlayerActType.EncounterMimic when FindFieldItemByIdOrDie(arg1).Loc != Player.Loc:
                ExecutePlayerMove(dir, isAIDash: false, isStopDashAfterMove: false);
                return;
            case PlayerActType.PutOwnItem:
                ExecutePlayerPutItem(Player.GetItemOrDie(arg1));
                return;
            case PlayerActType.TakeFootItem:
                ExecutePlayerTakeFootItem(GetFootItem());
                return;
            case PlayerActType.SwapFootItem:
                ExecutePlayerSwapItem(Player.GetItemOrDie(arg1), GetFootItem());
                return;
            case PlayerActType.IdentifyOwnItemByOwnItem:
                await ReplayItemSelectingAsync(arg1);
                ExecutePlayerIdentifyItem(Player.GetItemOrDie(arg1), Player.GetItemOrDie(arg2), null, isFromIdentifyCommand: false);
                return;
            case PlayerActType.IdentifyOwnItemByFootItem:
                await ReplayItemSelectingAsync(null);
                ExecutePlayerIdentifyItem(GetFootItem().Item, Player.GetItemOrDie(arg1), GetFootItem(), isFromIdentifyCommand: false);
                return;
            case PlayerActType.IdentifyFootItemByOwnItem:
                await ReplayItemSelectingAsync(arg1);
                ExecutePlayerIdentifyFootItem(Player.GetItemOrDie(arg1), GetFootItem(), isFromIdentifyCommand: false);
                return;
        }

        Player.PlayWalk(dir);
        switch (type)
        {
            case PlayerActType.Stepping:
                ExecutePlayerStepping();
                break;
            case PlayerActType.Attack or PlayerActType.Swing:
                // Who swings in confusion has drawn the direction.
                ExecutePlayerAttack();
                break;
            case PlayerActType.Sleep:
                ExecutePlayerSleeping();
                break;
            case PlayerActType.None or PlayerActType.Stay:
                // A talk has no form of its own, but it took a turn.
                ExecutePlayerStay();
                break;
            case PlayerActType.UseOwnItem:
                await ExecuteReplayUseOwnItem(arg1, null);
                break;
            case PlayerActType.ApplyOwnItemByOwnItem:
                await ExecuteReplayUseOwnItem(arg1, Player.GetItemOrDie(arg2));
                break;
            case PlayerActType.UseFootItem:
                await ExecuteReplayUseFootItem(null);
                break;
            case PlayerActType.ApplyOwnItemByFootItem:
                await ExecuteReplayUseFootItem(Player.GetItemOrDie(arg1));
                break;
            case PlayerActType.ThrowOwnItem or PlayerActType.ThrowOwnItem2:
                await ReplayItemSelectingAsync(arg1);
                ExecutePlayerThrowItem(Player.GetItemOrDie(arg1), isHitFeedInReplay: arg2 != 0);
                break;
            case PlayerActType.ThrowFootItem or PlayerActType.ThrowFootItem2:
                await ReplayItemSelectingAsync(null);
                ExecutePlayerThrowFootItem(GetFootItem(), isHitFeedInReplay: arg1 != 0);
                break;
            case PlayerActType.ShootArrow:
                ExecuteReplayShoot(arg1, (ShootArrowCauseType)arg2);
                break;
            case PlayerActType.FireTrapByFootCommand:
                ExecutePlayerFireTrapByFootCommand(FindFieldTrapOrDie(Player.Loc));
                break;
            case PlayerActType.EncounterMimic:
                ExecutePlayerEncounterMimic(FindFieldItemByIdOrDie(arg1));
                break;
        }
    }

    private void ExecuteReplayShoot(int arrowItemId, ShootArrowCauseType causeType)
    {
        switch (causeType)
        {
            case ShootArrowCauseType.Owned:
                ExecutePlayerThrowItem(Player.GetItemOrDie(arrowItemId), isHitFeedInReplay: false);
                break;
            case ShootArrowCauseType.Equipped:
                ExecutePlayerShoot();
                break;
            case ShootArrowCauseType.FootPlaced:
                ExecutePlayerThrowFootItem(FindFieldItemByIdOrDie(arrowItemId), isHitFeedInReplay: false);
                break;
        }
    }

    private async Task ExecuteReplayUseOwnItem(int itemId, DungeonItem? targetItem)
    {
        var item = Player.GetItemOrDie(itemId);
        if (!item.CanEquip)
        {
            await ReplayItemSelectingAsync(itemId);
        }

        ExecutePlayerUseItem(item, targetItem);
    }

    private async Task ExecuteReplayUseFootItem(DungeonItem? targetItem)
    {
        var fieldItem = GetFootItem();
        await ReplayItemSelectingAsync(null);
        ExecutePlayerUseFootItem(fieldItem, targetItem);
    }

    /// <summary>Shows which item is about to be used: one of the bag, or the one underfoot.</summary>
    private Task ReplayItemSelectingAsync(int? itemId)
    {
        var footItem = FindFieldItem(Player.Loc)?.Item;
        var useItem = (itemId is { } id ? Player.GetItem(id) : null) ?? GetFootItem().Item;
        return ShowDialog(DialogModelFactory.CreateDungeonItemSelectionReplay(Player, useItem, footItem));
    }

    private Task ReplayStartShowAllItemsAsync() =>
        ShowDialog(DialogModelFactory.CreateDungeonItemSelectionReplay(Player, null, FindFieldItem(Player.Loc)?.Item));

    private IEnumerator TerminateReplay()
    {
        if (IsBottomFloor && Player.Hp > 0 && _floor.IsStairsVisible && Player.Loc == _floor.StairsLoc)
        {
            yield return CompleteDungeonIterator();
            yield break;
        }

        yield return new WaitForSeconds(1);
        yield return ResultAdventureAsync();
    }

    /// <summary>The tables have changed since the run was recorded.</summary>
    private IEnumerator TerminateMismatchedReplay()
    {
        ChangeGameState(GameState.None);
        yield return ShowText(TermDefinition.DungeonPage.ReplayMismatch);
        yield return ResultAdventureAsync();
    }

    private FieldItemContentModel GetFootItem() => FindFieldItemOrDie(Player.Loc);
}
