namespace InGame;

/// <summary>A scene that plays before the next turn.</summary>
public enum TurnStartEvent
{
    None = 0,
    WitchEventInDevilFloor = 1,
    WitchEventInDevilDragonFloor = 2,
}
