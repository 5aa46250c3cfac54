using InGame;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>The numbers of the tiles that the map asks for, and what surrounds each of them.</summary>
internal static class TilePatterns
{
    public const int Columns = 12;

    public static readonly int[] Floors = [0, 1, 2];

    public static readonly Dictionary<int, Neighbors> Walls = Parse(MapChipUtils.Walls);

    public static readonly Dictionary<int, Neighbors> Waters = Parse(MapChipUtils.Waters);

    private static Dictionary<int, Neighbors> Parse(IEnumerable<(int No, string Pattern)> chips) =>
        chips.ToDictionary(chip => chip.No, chip => Neighbors.Parse(chip.Pattern));
}
