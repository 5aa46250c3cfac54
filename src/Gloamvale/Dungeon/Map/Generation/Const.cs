namespace MapGenerator;

public static class Const
{
    /// <summary>The smallest side of a room.</summary>
    public const int MinLengthOfSide = 3;

    /// <summary>Cells between a room and the lines around it, and between the passages of one room.</summary>
    public const int MinDistance = 2;
}
