namespace Pelvane.Gloamvale.Pages;

/// <summary>A picture to look at.</summary>
/// <param name="Description">Stands below it.</param>
/// <param name="ImageId">Its place among the pictures of <see cref="ImageDialog"/>.</param>
/// <param name="Scale">How many times larger than drawn it appears.</param>
public sealed record ImageDialogModel(string Description, int ImageId, int Scale);
