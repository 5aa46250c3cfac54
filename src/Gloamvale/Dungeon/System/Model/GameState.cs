namespace InGame;

/// <summary>What a run is doing.</summary>
public enum GameState
{
    // The run looks in every frame whether it can go on.
    WaitInput = 0,
    ChangeInDirection = 22,
    DisplayMinimap = 21,
    Act = 3,

    /// <summary>Acts that still play may finish before the turn ends.</summary>
    TurnEnding_WaitForRunningAct = 8,
    DevilDied_WaitForRunningAct = 10,
    BossDied_WaitForRunningAct = 11,
    HelpStartPlay = 23,

    // Moments: entering one begins something, which leads on by itself.
    FloorEntered = 15,
    ContinueFromInterruptionData = 16,
    TurnStart = 4,
    TurnStartEvent = 25,
    TurnEnding = 5,
    TurnEnded = 6,
    PostTurnEnd = 7,
    DevilDied = 12,
    BossDied = 13,

    // Not now: a window, a scene or a replay has the player's attention, and whoever opened it goes on afterwards.
    ReplayWaiting = 1,
    ReplayItemSelecting = 2,
    ConfirmStairsDialog = 9,
    DisplayItemWindow = 17,
    DisplayFootItemCommandWindow = 18,
    DisplayFootTrapCommandWindow = 19,
    DisplayDialog = 20,
    HelpPlaying = 24,

    /// <summary>A floor is being built or restored; the frame loop rests.</summary>
    NextFloorTransition = 14,

    /// <summary>Before a run and after it.</summary>
    None = 26,
}
