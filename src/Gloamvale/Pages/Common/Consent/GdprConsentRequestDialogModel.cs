namespace Pelvane.Gloamvale.Pages.Startup;

public sealed class GdprConsentRequestDialogModel(MasterRepository masters)
{
    public OptionMenuPrivacyPolicy? PrivacyPolicy { get; } = masters.OptionMenuSettingMaster.Items?.OfType<OptionMenuPrivacyPolicy>().FirstOrDefault();
}
