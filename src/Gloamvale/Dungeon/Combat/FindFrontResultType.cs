namespace InGame;

/// <summary>What ended a search along a line.</summary>
public enum FindFrontResultType
{
    Nothing = 0,
    Character = 1,
    Wall = 2,
}
