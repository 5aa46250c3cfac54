namespace Pelvane.Gloamvale.Pages;

public sealed record OptOutDialogModel(OptionMenuPrivacyPolicy? PrivacyPolicy);
