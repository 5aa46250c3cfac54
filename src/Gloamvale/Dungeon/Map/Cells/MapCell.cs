namespace InGame;

/// <summary>The characters of a floor's grid.</summary>
public static class MapCell
{
    public const char Wall = '#';
    public const char Room = '.';
    public const char Passage = '+';
    public const char Water = '~';
}
