using System.Collections;

namespace InGame;

/// <content>The states of a run, and what entering each of them begins.</content>
public sealed partial class MainSystem
{
    /// <summary>
    /// Enters a state and all that follow from it within this call. What a state begins may itself change the state, so
    /// nothing may be written back after it.
    /// </summary>
    public void ChangeGameState(GameState next)
    {
        for (GameState? state = next; state is { } entered;)
        {
            var previous = _gameState;
            _gameState = entered;
            state = OnStateEntered(previous);
        }
    }

    private GameState? OnStateEntered(GameState previous)
    {
        switch (_gameState)
        {
            case GameState.WaitInput when IsReplaying:
                // The recorded act was refused. Whoever watches must not find himself playing.
                Run(_replay.TerminateMismatchedReplay());
                return null;
            case GameState.WaitInput:
                OnWaitInput(previous);
                return null;
            case GameState.TurnStart:
                SysTurnStart();
                return null;
            case GameState.TurnEnding:
                return OnTurnEnding();
            case GameState.TurnEnded:
                return OnTurnEnded();
            case GameState.PostTurnEnd:
                return OnPostTurnEnd();
            case GameState.DevilDied:
                Run(RunEventDevilDied());
                return null;
            case GameState.BossDied:
                Run(RunEventBossDied());
                return null;
            case GameState.HelpStartPlay or GameState.NextFloorTransition
                or GameState.DevilDied_WaitForRunningAct or GameState.BossDied_WaitForRunningAct:
                _control.StopStepping();
                return null;
            case GameState.FloorEntered:
                Run(SysFloorEnteredIterator());
                return null;
            case GameState.ContinueFromInterruptionData:
                Run(OnContinueFromInterruptionData());
                return null;
            case GameState.DisplayMinimap:
                MinimapView.ShowMinimapInfo(_dungeon.DungeonName, FloorNumber, _dungeon.FloorCount, _floor.Map.WaterKind);
                UIView.ShowElapsedTime(false);
                KeyPad.ShowSideButtons(false);
                return null;
            case GameState.ChangeInDirection:
                Player.ShowDirection(Player.Dir, _floor);
                return null;
            case GameState.TurnStartEvent:
                Run(PlayTurnStartEvent());
                return null;
            default:
                return null;
        }
    }

    private void OnWaitInput(GameState previous)
    {
        if (previous == GameState.ChangeInDirection && NeedsPlayHelp(HelpIdGetter.DashButtonPressed))
        {
            Run(PlayHelpIf(HelpIdGetter.DashButtonPressed));
        }

        // A direction that is still held moves on without a frame's pause.
        if (!DoWhatWasPressed())
        {
            _control.CheckInput();
        }
    }

    private GameState? OnTurnEnding()
    {
        SysTurnEnding();
        if (Player.Hp < 1)
        {
            StopPlayerSteppingSound();
            return GameState.TurnEnded;
        }

        return _helpQueue.Transfer(GameState.TurnEnded) ? GameState.HelpStartPlay : GameState.TurnEnded;
    }

    private GameState? OnTurnEnded()
    {
        if (!ReplayManager.CheckTurn(SumUpTurn()))
        {
            Log.Warning($"Turn {FloorTurnCount} of floor {FloorNumber} ends otherwise than when it was recorded.");
            Run(_replay.TerminateMismatchedReplay());
            return null;
        }

        SysTurnEnded();
        if (Player.Hp < 1
            || Player.Loc != _floor.StairsLoc
            || !_floor.IsStairsVisible
            || (IsReplaying && !ReplayManager.ReplayRecords.IsOver)
            || ReplayManager.GetLastPlayerActType() != PlayerActType.Move)
        {
            return GameState.PostTurnEnd;
        }

        UpdateMinimap();
        if (IsReplaying)
        {
            // The run ended with this step. A hero who fell asleep in it must not go on sleeping among the monsters.
            _replay.PlayNextRecord();
            return null;
        }

        // The dialog may be answered at once, so the state comes first.
        _gameState = GameState.ConfirmStairsDialog;
        Run(ConfirmDownStairsIterator(GameState.TurnStart));
        return null;
    }

    private GameState? OnPostTurnEnd()
    {
        if (Player.Hp > 0)
        {
            return GameState.TurnStart;
        }

        // Who closes the game now dies again on return.
        Player.InitializationAtRevive(IsEnemyHouseVisited);
        SaveInterruptionData(ToInterruptionData());
        Run(_death.StartPlayerDeath());
        return null;
    }

    private IEnumerator PlayTurnStartEvent()
    {
        yield return TurnStartEventIterator(_turnStartEvent);
        ChangeGameState(GameState.WaitInput);
    }

    private IEnumerator TurnStartEventIterator(TurnStartEvent turnStartEvent)
    {
        if (turnStartEvent != TurnStartEvent.None)
        {
            yield return DungeonEvent.StartWitchEvent(turnStartEvent == TurnStartEvent.WitchEventInDevilFloor, this);
            _turnStartEvent = TurnStartEvent.None;
            SaveSnapshot();
        }
    }
}
