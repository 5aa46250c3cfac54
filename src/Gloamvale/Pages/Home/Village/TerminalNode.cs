namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The landmark at which a path ends.</summary>
public enum TerminalNode
{
    None = 0,
    Dungeon = 1,
    Ranking = 2,
    Expedition = 3,
    Item = 4,
}
