using Pelvane.Gloamvale.Pages.Startup;

namespace Pelvane.Gloamvale.Pages;

public static class ConsentDialogModels
{
    extension(DialogModelFactory factory)
    {
        public GdprConsentRequestDialogModel CreateGdprConsentRequest() => new(factory.Game.Masters);

        public OptOutDialogModel CreateOptOut(OptionMenuPrivacyPolicy? privacyPolicy) => new(privacyPolicy);
    }
}
