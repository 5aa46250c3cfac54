namespace Pelvane.Gloamvale.Pages;

/// <summary>Says that no personal data are collected, and leads to the privacy policy.</summary>
public sealed class OptOutDialog : ResultDialogBase<OptOutDialogModel, bool>
{
    public OptOutDialog(DialogFrame frame)
    {
        frame.AddText(string.Format(TermDefinition.OptOutDialog.DescriptionFormat, TermDefinition.Common.Off));
        Show(() => Model.PrivacyPolicy, PrivacyPolicyButton.Add(frame));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
