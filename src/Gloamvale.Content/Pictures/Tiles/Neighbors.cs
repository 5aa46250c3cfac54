namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Which of the eight cells around a tile are of its own kind. Corners that make no difference count as their sides do.</summary>
internal readonly record struct Neighbors(bool N, bool E, bool S, bool W, bool NE, bool SE, bool SW, bool NW)
{
    public static readonly Neighbors All = Parse("111 111 111");

    /// <summary>Reads three rows from north to south; * stands for either kind.</summary>
    public static Neighbors Parse(string pattern)
    {
        var cells = pattern.Replace(" ", "");
        bool Is(int index) => cells[index] == '1';
        return new Neighbors(Is(1), Is(5), Is(7), Is(3), Is(2), Is(8), Is(6), Is(0));
    }
}
