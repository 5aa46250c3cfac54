namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>One of the medals of this part of the day.</summary>
/// <param name="Index">Its place in the row.</param>
/// <param name="IsWatched">Whether the player has taken it.</param>
public sealed record MedalDetailButtonContentModel(int Index, bool IsWatched);
