namespace Pelvane.Gloamvale.Pages.Startup;

/// <summary>Where the player goes from the title.</summary>
public enum NavigationType
{
    /// <summary>Home.</summary>
    Forward = 0,

    /// <summary>To a new title, which shows another language or a restored game.</summary>
    Refresh = 1,

    /// <summary>To the run that was suspended, or to its result.</summary>
    Dungeon = 2,
    Tutorial = 3,
    Opening = 4,
    Ending = 5,
}
