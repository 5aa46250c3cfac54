namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Where the player goes from the dungeon.</summary>
public enum NavigationType
{
    Title = 0,
    Home = 1,
    Tutorial = 2,
}
