namespace Pelvane.Gloamvale.Pages.Home;

public sealed record FaqDialogModel(string Title, DocumentItem[] DocumentItems) : DocumentDialogModelBase(Title, DocumentItems);
