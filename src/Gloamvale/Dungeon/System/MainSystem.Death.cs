using System.Collections;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;
using static Pelvane.Gloamvale.TermDefinition;

namespace InGame;

/// <content>How the player dies, and sometimes doesn't.</content>
public sealed partial class MainSystem
{
    private const int InvincibleTurnsAfterContinue = 5;

    private int RemainingContinues => _dungeon.MaxContinueCount - Player.ContinueCount;

    private IEnumerator StartPlayerDeath()
    {
        if (IsTutorialDungeon)
        {
            return PlayerDieAndReviveInTutorial();
        }

        if (IsPuzzleDungeon)
        {
            return PlayerDieAndRetryInPuzzle();
        }

        if (Player.FindItem(SkillType.Revive) is { } item)
        {
            return PlayerDieAndReviveByPotion(item);
        }

        if (RemainingContinues <= 0)
        {
            GameEnd(DungeonResultType.GameOver);
            return PlayerDieIterator(isPlayDieAnimation: true);
        }

        return IsReplaying ? PlayerDieAndContinueConfirmationInReplay() : PlayerDieAndContinueConfirmation();
    }

    private IEnumerator PlayerDieAndReviveInTutorial()
    {
        yield return FallDown(isEnemyHouseVisited: false);
        yield return PlayHelpIf(HelpIdGetter.PlayerRevivedInTutorial);
        yield return ReviveInternal(isContinue: false);
    }

    private IEnumerator PlayerDieAndReviveByPotion(DungeonItem item)
    {
        Player.RemoveItem(item);
        yield return FallDown(IsEnemyHouseVisited);
        Message(string.Format(DungeonPage.PlayerRevivedFormat, MessageManager.MessageItemName(item), Player.Name));
        yield return ReviveInternal(isContinue: false);
    }

    private IEnumerator PlayerDieAndRetryInPuzzle()
    {
        yield return FallDown(isEnemyHouseVisited: false);
        if (IsReplaying)
        {
            yield return _replay.TerminateReplay();
            yield break;
        }

        var answer = Ask(DungeonPage.ConfirmRetryPuzzle, costlyAnswer: false);
        yield return answer;
        if (answer.Result)
        {
            MoveNextFloor(FloorNumber, isPlaySe: false, isEnteredEnemyHouseInCurrentFloor: false, isJustArrivedFromHome: false);
            yield break;
        }

        GameEnd(DungeonResultType.GiveUpInPuzzle);
        yield return ResultAdventureAsync();
    }

    private IEnumerator PlayerDieAndContinueConfirmation()
    {
        yield return FallDown(IsEnemyHouseVisited);
        while (true)
        {
            var answer = Ask(
                string.Format(Continuation.ConfirmFormat, RemainingContinues), [DungeonMenuDialog.GiveUp, Continuation.WatchAdvertisingMovie], costlyAnswer: false);
            yield return answer;
            if (!answer.Result)
            {
                GameEnd(DungeonResultType.GameOver);
                yield return PlayerDieIterator(isPlayDieAnimation: false);
                yield break;
            }

            var reward = this.GetDataBagValue<Pelvane.Gloamvale.AdManager>()!
                .ShowMovieRewardAsync(Pelvane.Gloamvale.AdManager.AdType.Continue, Continuation.SoldOut, default);
            yield return reward;
            if (reward.Result)
            {
                Player.IncreaseContinueCount();
                ReplayManager.AddPlayerActRecord(new PlayerActRecord(PlayerActType.Continued, Dir.S, 0, 0));
                yield return ReviveInternal(isContinue: true);
                yield break;
            }
        }
    }

    private IEnumerator PlayerDieAndContinueConfirmationInReplay()
    {
        yield return FallDown(IsEnemyHouseVisited);
        var records = ReplayManager.ReplayRecords;
        if (records.HasNext() && records.Peek().Type == PlayerActType.Continued)
        {
            records.Next();
            Player.IncreaseContinueCount();
            yield return ReviveInternal(isContinue: true);
        }
        else
        {
            yield return _replay.TerminateReplay();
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
        if (!IsBossRushDungeon)
        {
            yield return PlayHelpIf(IsTutorialDungeon ? HelpIdGetter.GameOverInTutorial : HelpIdGetter.GameOver);
        }

        yield return ResultAdventureAsync();
    }

    private IEnumerator FallDown(bool isEnemyHouseVisited)
    {
        Player.InitializationAtRevive(isEnemyHouseVisited);
        return Die();
    }

    private IEnumerator Die()
    {
        this.Play(SoundEffects.PlayerDie);
        return Player.ActionDie(() => { });
    }

    private IEnumerator ReviveInternal(bool isContinue)
    {
        UpdateEnemyVisible();
        UpdateFieldItemVisible();
        UpdateFieldTrapVisible();
        UpdateMinimap();
        yield return Player.EffectRevive(this);
        Player.Revive();
        if (isContinue && Player.SaveDataVersion > 18)
        {
            Player.ApplyStatus(StatusType.Invincible, new StatusParams(InvincibleTurnsAfterContinue));
        }

        SaveInterruptionData(ToInterruptionData());
        Player.PlayWalk();
        ChangeGameState(GameState.TurnStart);
    }
}
