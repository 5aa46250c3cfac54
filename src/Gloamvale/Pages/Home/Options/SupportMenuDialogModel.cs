namespace Pelvane.Gloamvale.Pages.Home;

/// <param name="DocumentItems">The questions and answers, if there are any.</param>
public sealed record SupportMenuDialogModel(DocumentItem[]? DocumentItems);
