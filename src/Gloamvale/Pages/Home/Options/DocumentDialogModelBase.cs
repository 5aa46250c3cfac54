namespace Pelvane.Gloamvale.Pages.Home;

public abstract record DocumentDialogModelBase(string Title, DocumentItem[] DocumentItems);
