namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>The numbers of the tiles that the map asks for, and what surrounds each of them.</summary>
internal static class TilePatterns
{
    public const int Columns = 12;
    public const int Count = 126;

    public const int DownStairs = 96;
    public const int MagicSquare = 98;
    public const int BossStairs = 120;
    public const int TorchWall = 84;
    public const int TempleWall = 108;

    public static readonly int[] Floors = [0, 1, 2];

    /// <summary>Walls with nothing but walls around.</summary>
    public static readonly int[] PlainWalls = [12, 13, 14];

    public static readonly Dictionary<int, Neighbors> Walls = Parse(
        """
        24 111 111 110   25 111 111 *0*   26 111 111 011   36 11* 110 11*   38 *11 011 *11   48 110 111 111
        49 *0* 111 111   50 011 111 111   61 *00 110 11*   60 00* 011 *11   73 11* 110 *00   72 *11 011 00*
        """);

    public static readonly Dictionary<int, Neighbors> Waters = Parse(
        """
        3 *0* 010 *0*    6 011 111 110    7 110 111 010    8 011 111 010    15 *0* 010 *1*   16 *0* 011 *0*
        17 *0* 110 *0*   18 110 111 011   19 010 111 110   20 010 111 011   27 *1* 010 *0*   28 *1* 010 *1*
        29 *0* 111 *0*   30 111 111 110   31 111 111 010   32 111 111 011   39 *0* 011 *10   40 *0* 111 010
        41 *0* 110 01*   42 110 111 110   44 011 111 011   51 *10 011 *10   52 010 111 010   53 01* 110 01*
        54 110 111 111   55 010 111 111   56 011 111 111   63 *10 011 *0*   64 010 111 *0*   65 01* 110 *0*
        75 *0* 011 *11   76 *0* 111 111   77 *0* 110 11*   87 *11 011 *11   88 111 111 111   89 11* 110 11*
        99 *11 011 *0*   100 111 111 *0*  101 11* 110 *0*  110 *0* 111 110  111 *0* 111 011  112 *11 011 *10
        113 11* 110 01*  122 110 111 *0*  123 011 111 *0*  124 *10 011 *11  125 01* 110 11*
        """);

    private static Dictionary<int, Neighbors> Parse(string table)
    {
        var words = table.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        return words.Chunk(4).ToDictionary(entry => int.Parse(entry[0]), entry => Neighbors.Parse(string.Concat(entry[1..])));
    }
}
