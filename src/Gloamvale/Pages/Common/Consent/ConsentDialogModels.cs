namespace Pelvane.Gloamvale.Pages;

public static class ConsentDialogModels
{
    extension(DialogModelFactory factory)
    {
        public OptOutDialogModel CreateOptOut(OptionMenuPrivacyPolicy? privacyPolicy) => new(privacyPolicy);
    }
}
