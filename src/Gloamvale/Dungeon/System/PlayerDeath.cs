using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;
using static Pelvane.Gloamvale.TermDefinition;

namespace InGame;

/// <summary>How the player dies, and sometimes doesn't.</summary>
internal sealed class PlayerDeath(MainSystem sys, ReplayPlayer replay)
{
    private const int InvincibleTurnsAfterContinue = 5;

    private Player Player => sys.Player;

    public IEnumerator StartPlayerDeath()
    {
        if (sys.IsTutorialDungeon)
        {
            return PlayerDieAndReviveInTutorial();
        }

        if (sys.IsPuzzleDungeon)
        {
            return PlayerDieAndRetryInPuzzle();
        }

        if (Player.FindItem(SkillType.Revive) is { } item)
        {
            return PlayerDieAndReviveByPotion(item);
        }

        if (sys.RemainingContinues <= 0)
        {
            sys.GameEnd(DungeonResultType.GameOver);
            return PlayerDieIterator(isPlayDieAnimation: true);
        }

        return sys.IsReplaying ? PlayerDieAndContinueConfirmationInReplay() : PlayerDieAndContinueConfirmation();
    }

    private IEnumerator PlayerDieAndReviveInTutorial()
    {
        yield return FallDown(isEnemyHouseVisited: false);
        yield return sys.PlayHelpIf(HelpIdGetter.PlayerRevivedInTutorial);
        yield return ReviveInternal(isContinue: false);
    }

    private IEnumerator PlayerDieAndReviveByPotion(DungeonItem item)
    {
        Player.RemoveItem(item);
        yield return FallDown(sys.IsEnemyHouseVisited);
        sys.Message(string.Format(DungeonPage.PlayerRevivedFormat, MessageManager.MessageItemName(item), Player.Name));
        yield return ReviveInternal(isContinue: false);
    }

    private IEnumerator PlayerDieAndRetryInPuzzle()
    {
        yield return FallDown(isEnemyHouseVisited: false);
        if (sys.IsReplaying)
        {
            yield return replay.TerminateReplay();
            yield break;
        }

        var answer = sys.Ask(DungeonPage.ConfirmRetryPuzzle, costlyAnswer: false);
        yield return answer;
        if (answer.Result)
        {
            sys.MoveNextFloor(sys.FloorNumber, isPlaySe: false, isEnteredEnemyHouseInCurrentFloor: false, isJustArrivedFromHome: false);
            yield break;
        }

        sys.GameEnd(DungeonResultType.GiveUpInPuzzle);
        yield return sys.ResultAdventureAsync();
    }

    private IEnumerator PlayerDieAndContinueConfirmation()
    {
        yield return FallDown(sys.IsEnemyHouseVisited);
        while (true)
        {
            var answer = sys.Ask(
                string.Format(Continuation.ConfirmFormat, sys.RemainingContinues), [DungeonMenuDialog.GiveUp, Continuation.WatchAdvertisingMovie], costlyAnswer: false);
            yield return answer;
            if (!answer.Result)
            {
                sys.GameEnd(DungeonResultType.GameOver);
                yield return PlayerDieIterator(isPlayDieAnimation: false);
                yield break;
            }

            var reward = sys.RequireDataBagValue<Pelvane.Gloamvale.AdManager>()
                .ShowMovieRewardAsync(Pelvane.Gloamvale.AdManager.AdType.Continue, Continuation.SoldOut, default);
            yield return reward;
            if (reward.Result)
            {
                Player.IncreaseContinueCount();
                sys.ReplayManager.AddPlayerActRecord(new PlayerActRecord(PlayerActType.Continued, Dir.S, 0, 0));
                yield return ReviveInternal(isContinue: true);
                yield break;
            }
        }
    }

    private IEnumerator PlayerDieAndContinueConfirmationInReplay()
    {
        yield return FallDown(sys.IsEnemyHouseVisited);
        var records = sys.ReplayManager.ReplayRecords;
        if (records.HasNext() && records.Peek().Type == PlayerActType.Continued)
        {
            records.Next();
            Player.IncreaseContinueCount();
            yield return ReviveInternal(isContinue: true);
        }
        else
        {
            yield return replay.TerminateReplay();
        }
    }

    /// <summary>The run is over, and its result written.</summary>
    private IEnumerator PlayerDieIterator(bool isPlayDieAnimation)
    {
        Player.RemoveStatusAll([StatusType.RevealEnemy]);
        if (isPlayDieAnimation)
        {
            yield return Die();
        }

        // The help says what a fall costs; here all that was brought comes home.
        if (!sys.IsBossRushDungeon)
        {
            yield return sys.PlayHelpIf(sys.IsTutorialDungeon ? HelpIdGetter.GameOverInTutorial : HelpIdGetter.GameOver);
        }

        yield return sys.ResultAdventureAsync();
    }

    private IEnumerator FallDown(bool isEnemyHouseVisited)
    {
        Player.InitializationAtRevive(isEnemyHouseVisited);
        return Die();
    }

    private IEnumerator Die()
    {
        sys.Play(SoundEffects.PlayerDie);
        return Player.ActionDie(() => { });
    }

    private IEnumerator ReviveInternal(bool isContinue)
    {
        sys.UpdateEnemyVisible();
        sys.UpdateFieldItemVisible();
        sys.UpdateFieldTrapVisible();
        sys.UpdateMinimap();
        yield return Player.EffectRevive(sys);
        Player.Revive();
        if (isContinue && Player.SaveDataVersion > 18)
        {
            Player.ApplyStatus(StatusType.Invincible, new StatusParams(InvincibleTurnsAfterContinue));
        }

        sys.SaveInterruptionData(sys.ToInterruptionData());
        Player.PlayWalk();
        sys.ChangeGameState(GameState.TurnStart);
    }
}
