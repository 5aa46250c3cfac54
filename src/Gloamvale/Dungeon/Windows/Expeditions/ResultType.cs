namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What kind of thing an expedition has found.</summary>
public enum ResultType
{
    Normal = 0,

    /// <summary>It comes with a story of its own.</summary>
    Special = 1,
}
