namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A section of the credits.</summary>
/// <param name="Title">The role.</param>
/// <param name="List">Those who had it.</param>
/// <param name="Padding">The room above the section.</param>
public sealed record CreditTitleContentModel(string Title, string[] List, int Padding);
