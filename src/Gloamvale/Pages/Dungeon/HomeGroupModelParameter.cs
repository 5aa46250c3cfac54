namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>How the dungeon's page was left.</summary>
/// <param name="NavigationType">Where the player goes.</param>
/// <param name="AdventureResult">What came of the run, if it has ended.</param>
public readonly record struct HomeGroupModelParameter(NavigationType NavigationType, AdventureResult? AdventureResult = null);
