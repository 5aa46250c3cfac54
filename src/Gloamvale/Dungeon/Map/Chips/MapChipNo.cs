namespace InGame;

/// <summary>The places of special tiles in every set.</summary>
public static class MapChipNo
{
    public const int PlainFloor = 0;
    public const int Wall = 12;
    public const int WallOverTorch = 14;

    /// <summary>A wall with floor to the south.</summary>
    public const int FrontWall = 25;

    public const int TorchWall = 84;
    public const int TempleWall = 108;
    public const int Downstairs = 96;
    public const int MagicSquare = 98;
    public const int SuspiciousDownstairs = 120;
}
