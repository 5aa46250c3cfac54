namespace InGame;

/// <summary>What a search along a line met.</summary>
public readonly record struct FindFrontResult(
    FindFrontResultType Type, Loc DestinationLoc, Loc PrevDestinationLoc, CharacterBase? Target = null)
{
    public Dir Dir => PrevDestinationLoc.Toward(DestinationLoc);

    public bool IsWallCollided => Type == FindFrontResultType.Wall;

    /// <summary>Where a thing that flew along the line comes to rest.</summary>
    public Loc FallLoc => IsWallCollided ? PrevDestinationLoc : DestinationLoc;
}
