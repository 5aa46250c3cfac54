namespace Pelvane.Gloamvale.Pages;

public sealed record LicenseDialogModel(string TitleText);
