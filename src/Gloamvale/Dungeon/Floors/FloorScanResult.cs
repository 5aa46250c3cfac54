namespace InGame;

/// <summary>What lies and stands on some cells; each enemy is listed once.</summary>
public sealed class FloorScanResult(Loc[] locs, char[] cells, Enemy[] enemies)
{
    public Loc[] Locs { get; } = locs;

    public char[] Cells { get; } = cells;

    public Enemy[] Enemies { get; } = enemies;
}
