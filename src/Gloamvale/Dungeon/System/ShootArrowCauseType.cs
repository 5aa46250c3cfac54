namespace InGame;

/// <summary>Where a shot arrow was taken from.</summary>
public enum ShootArrowCauseType
{
    Owned = 0,
    Equipped = 1,
    FootPlaced = 2,
}
