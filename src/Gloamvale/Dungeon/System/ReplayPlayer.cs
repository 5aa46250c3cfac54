using System.Collections;

namespace InGame;

/// <summary>
/// A recorded run plays again: its floor is restored, the player's choices come from the record, and everything else is
/// worked out anew by the same rules.
/// </summary>
internal sealed class ReplayPlayer(MainSystem sys)
{
    private Player Player => sys.Player;

    public void PlayNextRecord()
    {
        sys.ChangeGameState(GameState.ReplayWaiting);
        var records = sys.ReplayManager.ReplayRecords;
        if (!records.HasNext())
        {
            sys.Run(TerminateReplay());
            return;
        }

        var record = records.Next();
        if (record.ItemSorted)
        {
            Player.SortItems();
        }

        sys.Run(PlayRecord(record));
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
            Log.Warning($"The replay can't go on with {record} in turn {sys.FloorTurnCount} of floor {sys.FloorNumber}: {exception.InnerException?.Message}");
        }

        if (sys.GameState == GameState.ReplayWaiting)
        {
            yield return TerminateMismatchedReplay();
        }
    }

    private async Task ExecuteReplay(PlayerActRecord record)
    {
        var (type, dir, arg1, arg2, _) = record;

        // Who meets a mimic by a confused step has drawn the direction, as with any other step.
        if (type is PlayerActType.Move or PlayerActType.MoveButShadowbind
            || (type == PlayerActType.EncounterMimic && sys.FindFieldItemByIdOrDie(arg1).Loc != Player.Loc))
        {
            sys.ExecutePlayerMove(dir, isAIDash: false, isStopDashAfterMove: false);
            return;
        }

        Player.PlayWalk(dir);
        switch (type)
        {
            case PlayerActType.PutOwnItem:
                sys.ExecutePlayerPutItem(Player.GetItemOrDie(arg1));
                break;
            case PlayerActType.TakeFootItem:
                sys.ExecutePlayerTakeFootItem(GetFootItem());
                break;
            case PlayerActType.SwapFootItem:
                sys.ExecutePlayerSwapItem(Player.GetItemOrDie(arg1), GetFootItem());
                break;
            case PlayerActType.IdentifyOwnItemByOwnItem:
                await ReplayItemSelectingAsync(arg1);
                sys.ExecutePlayerIdentifyItem(Player.GetItemOrDie(arg1), Player.GetItemOrDie(arg2), null, isFromIdentifyCommand: false);
                break;
            case PlayerActType.IdentifyOwnItemByFootItem:
                await ReplayItemSelectingAsync(null);
                sys.ExecutePlayerIdentifyItem(GetFootItem().Item, Player.GetItemOrDie(arg1), GetFootItem(), isFromIdentifyCommand: false);
                break;
            case PlayerActType.IdentifyFootItemByOwnItem:
                await ReplayItemSelectingAsync(arg1);
                sys.ExecutePlayerIdentifyFootItem(Player.GetItemOrDie(arg1), GetFootItem(), isFromIdentifyCommand: false);
                break;
            case PlayerActType.Stepping:
                sys.ExecutePlayerStepping();
                break;
            case PlayerActType.Attack or PlayerActType.Swing:
                // Who swings in confusion has drawn the direction.
                sys.ExecutePlayerAttack();
                break;
            case PlayerActType.Sleep:
                sys.ExecutePlayerSleeping();
                break;
            case PlayerActType.None or PlayerActType.Stay:
                // A talk has no form of its own, but it took a turn.
                sys.ExecutePlayerStay();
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
                sys.ExecutePlayerThrowItem(Player.GetItemOrDie(arg1), isHitFeedInReplay: arg2 != 0);
                break;
            case PlayerActType.ThrowFootItem or PlayerActType.ThrowFootItem2:
                await ReplayItemSelectingAsync(null);
                sys.ExecutePlayerThrowFootItem(GetFootItem(), isHitFeedInReplay: arg1 != 0);
                break;
            case PlayerActType.ShootArrow:
                ExecuteReplayShoot(arg1, (ShootArrowCauseType)arg2);
                break;
            case PlayerActType.FireTrapByFootCommand:
                sys.ExecutePlayerFireTrapByFootCommand(sys.FindFieldTrapOrDie(Player.Loc));
                break;
            case PlayerActType.EncounterMimic:
                sys.ExecutePlayerEncounterMimic(sys.FindFieldItemByIdOrDie(arg1));
                break;
        }
    }

    private void ExecuteReplayShoot(int arrowItemId, ShootArrowCauseType causeType)
    {
        switch (causeType)
        {
            case ShootArrowCauseType.Owned:
                sys.ExecutePlayerThrowItem(Player.GetItemOrDie(arrowItemId), isHitFeedInReplay: false);
                break;
            case ShootArrowCauseType.Equipped:
                sys.ExecutePlayerShoot();
                break;
            case ShootArrowCauseType.FootPlaced:
                sys.ExecutePlayerThrowFootItem(sys.FindFieldItemByIdOrDie(arrowItemId), isHitFeedInReplay: false);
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

        sys.ExecutePlayerUseItem(item, targetItem);
    }

    private async Task ExecuteReplayUseFootItem(DungeonItem? targetItem)
    {
        var fieldItem = GetFootItem();
        await ReplayItemSelectingAsync(null);
        sys.ExecutePlayerUseFootItem(fieldItem, targetItem);
    }

    /// <summary>Shows which item is about to be used: one of the bag, or the one underfoot.</summary>
    private Task ReplayItemSelectingAsync(int? itemId)
    {
        var footItem = sys.FindFieldItem(Player.Loc)?.Item;
        var useItem = (itemId is { } id ? Player.GetItem(id) : null) ?? GetFootItem().Item;
        return sys.ShowDialog(sys.Dialogs.CreateDungeonItemSelectionReplay(Player, useItem, footItem));
    }

    public Task ReplayStartShowAllItemsAsync() =>
        sys.ShowDialog(sys.Dialogs.CreateDungeonItemSelectionReplay(Player, null, sys.FindFieldItem(Player.Loc)?.Item));

    public IEnumerator TerminateReplay()
    {
        if (sys.IsBottomFloor && Player.Hp > 0 && sys.Floor.IsStairsVisible && Player.Loc == sys.Floor.StairsLoc)
        {
            yield return sys.CompleteDungeonIterator();
            yield break;
        }

        yield return new WaitForSeconds(1);
        yield return sys.ResultAdventureAsync();
    }

    /// <summary>Tables or rules have changed since the run was recorded.</summary>
    public IEnumerator TerminateMismatchedReplay()
    {
        sys.ChangeGameState(GameState.None);
        yield return sys.ShowText(TermDefinition.DungeonPage.ReplayMismatch);
        yield return sys.ResultAdventureAsync();
    }

    private FieldItemContentModel GetFootItem() => sys.FindFieldItemOrDie(Player.Loc);
}
