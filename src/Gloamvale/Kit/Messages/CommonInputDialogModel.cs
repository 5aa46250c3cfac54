namespace Pelvane.Gloamvale.Pages;

/// <summary>A question that the player answers by writing.</summary>
/// <param name="TitleText">What is asked.</param>
/// <param name="DefaultText">Stands in the empty field, as a hint.</param>
public sealed record CommonInputDialogModel(string TitleText, string DefaultText);
