namespace InGame;

/// <summary>What a step of the turn tells the run.</summary>
public enum ActUpdateResultType
{
    Running = 0,
    JustFinishedAct = 1,
    JustFinishedPlayerMoveActAndPlayDramaRequested = 2,
    Finished = 3,
    MoveNextFloorRequested = 4,
    EscapeDungeonWithAllItemsRequested = 5,
    EscapeDungeonWithOnlyEquipmentsRequested = 6,
    EscapeDungeonWithOnlyWeaponAndShieldRequested = 7,
    ExpeditionItemGot = 8,
    OpeningFinished = 9,
    PlayerDied = 10,
}
