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
    public const int Upstairs = 97;
    public const int MagicSquare = 98;
    public const int SuspiciousDownstairs = 120;

    // The tiles from here on are clear but for a shadow or a thing, and lie over the others.
    public const int NorthShadow = 126;
    public const int WestShadow = 127;
    public const int EastShadow = 128;
    public const int CornerShadow = 129;

    /// <summary>The first of the small things that lie anywhere.</summary>
    public const int Scatter = 130;
    public const int ScatterKinds = 8;

    /// <summary>The first of the larger things that lie at the foot of a wall to the north.</summary>
    public const int NorthHeap = Scatter + ScatterKinds;
    public const int WestHeap = NorthHeap + HeapKinds;
    public const int EastHeap = WestHeap + HeapKinds;
    public const int HeapKinds = 4;

    public const int Count = EastHeap + HeapKinds;
}
