namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The states of the dungeon's navigator.</summary>
public static class DungeonVisualState
{
    public const int Close = 0;
    public const int Dungeon = 1;
}
