namespace InGame;

/// <summary>What a run is doing.</summary>
public enum GameState
{
    WaitInput = 0,
    ReplayWaiting = 1,
    ReplayItemSelecting = 2,
    Act = 3,
    TurnStart = 4,
    TurnEnding = 5,
    TurnEnded = 6,
    PostTurnEnd = 7,

    /// <summary>Acts that still play may finish before the turn ends.</summary>
    TurnEnding_WaitForRunningAct = 8,
    ConfirmStairsDialog = 9,
    DevilDied_WaitForRunningAct = 10,
    BossDied_WaitForRunningAct = 11,
    DevilDied = 12,
    BossDied = 13,

    /// <summary>A floor is being built or restored; the frame loop rests.</summary>
    NextFloorTransition = 14,
    FloorEntered = 15,
    ContinueFromInterruptionData = 16,
    DisplayItemWindow = 17,
    DisplayFootItemCommandWindow = 18,
    DisplayFootTrapCommandWindow = 19,
    DisplayDialog = 20,
    DisplayMinimap = 21,
    ChangeInDirection = 22,
    HelpStartPlay = 23,
    HelpPlaying = 24,
    TurnStartEvent = 25,

    /// <summary>Before a run and after it.</summary>
    None = 26,
}
