namespace Pelvane.Gloamvale.Pages.Home;

public sealed record GameGuideDialogModel(string Title, DocumentItem[] DocumentItems) : DocumentDialogModelBase(Title, DocumentItems);
