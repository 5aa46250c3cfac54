namespace Pelvane.Gloamvale.Pages.Startup;

/// <summary>Answers true when the player agrees.</summary>
public sealed class GdprConsentRequestDialog : ResultDialogBase<GdprConsentRequestDialogModel, bool>
{
    public GdprConsentRequestDialog(DialogFrame frame)
    {
        frame.AddText(TermDefinition.GdprConsentRequestDialog.Description);
        Show(() => Model.PrivacyPolicy, PrivacyPolicyButton.Add(frame));
        var buttons = frame.AddButtonRow();
        buttons.AddClose(() => Close(false));
        buttons.Add(TermDefinition.GdprConsentRequestDialog.Agree, null, () => Close(true), ButtonLook.Golden);
    }
}
