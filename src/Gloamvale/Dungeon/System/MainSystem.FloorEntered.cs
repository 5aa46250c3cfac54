using System.Collections;
using Pelvane.Gloamvale.Pages.Dungeon;

namespace InGame;

/// <content>What greets the player on a new floor.</content>
public sealed partial class MainSystem
{
    private IEnumerator SysFloorEnteredIterator()
    {
        // The trap that led here may have to be explained.
        foreach (var request in _helpQueue.TakeHelps())
        {
            yield return PlayHelpIf(request.HelpId);
        }

        if (_dungeon.DungeonTurnCount <= 1 && FloorNumber == _model.SelectedFloorNumber)
        {
            yield return FloorNumber == 1 ? GreetAtEntrance() : GreetAtCheckpoint();
        }

        yield return PlayHelpIfExists(MasterGetter.GetFloorSettingMasterOrDefault(_dungeon.FloorId).EnteredHelpId);
        if (_enemies.Find(enemy => enemy.IsBoss) is { } boss)
        {
            yield return DungeonEvent.EncounterBoss(boss, dramaId => PlayDungeonDrama(DramaCategory.Boss, dramaId, default), this);
        }
        else if (IsPlayerInEnemyHouse)
        {
            yield return PlayHelpIf(HelpIdGetter.EnemyHouseEntered);
        }

        ChangeGameState(GameState.TurnStart);
    }

    private IEnumerator GreetAtEntrance()
    {
        if (NeedsPlayOpeningEvent(isContinueFromInterruptionData: false))
        {
            yield return PlayOpeningEvent();
        }

        yield return PlayHelpIfExists(_dungeon.EnteredHelpMasterId);
        yield return ShowTipsUnderfoot();
    }

    private IEnumerator GreetAtCheckpoint()
    {
        if (!IsPuzzleDungeon)
        {
            yield return PlayHelpIf(HelpIdGetter.StartDungeonFromCheckpoint);
        }
    }

    private IEnumerator PlayOpeningEvent()
    {
        yield return new DungeonOpeningEvent(Player, NavigationToken).RunEventAsync(this);
        _model.DungeonModel.SetOpeningRead();
        CleanupOpeningEvent();
        yield return new WaitForSeconds(1.2f);
    }

    public IEnumerator ShowTipsUnderfoot()
    {
        if (FindFieldTips(Player.Loc) is { } tips)
        {
            yield return ShowDialog(new DungeonTipsDialogModel(tips.TipsMaster));
            RemoveFieldTips(tips);
        }
    }

    private IEnumerator PlayHelpIfExists(int? helpMasterId, int? characterMasterId = null)
    {
        if (MasterGetter.FindHelpMaster(helpMasterId) is { } help)
        {
            yield return PlayHelpIf(help.Id, characterMasterId);
        }
    }
}
