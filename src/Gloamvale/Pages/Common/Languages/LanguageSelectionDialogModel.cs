namespace Pelvane.Gloamvale.Pages;

/// <param name="ContentModels">The languages that the game speaks.</param>
/// <param name="Code">The one that it speaks now.</param>
public sealed record LanguageSelectionDialogModel(LanguageSelectionContentModel[] ContentModels, LanguageCode Code);
