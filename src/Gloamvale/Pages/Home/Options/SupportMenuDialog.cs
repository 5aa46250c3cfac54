using System.Globalization;
using GeneratedCommon.Tasks;
using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.SupportMenuDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Answers common questions, and prepares a mail for all others.</summary>
public sealed class SupportMenuDialog : DialogBase<SupportMenuDialogModel>, IDialogUser
{
    private const int HelpId = 2008;

    public SupportMenuDialog(DialogFrame frame)
    {
        frame.Title = Terms.Title;
        var list = frame.AddList(static row => new OptionMenuContent(row)).View;
        Show(() => Model, model => list.DataContext = CreateContentModels(model).ToArray());
        list.ItemClicked.Subscribe<OptionMenuContentModel>(static row => row.SelectedAction(row));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
        this.PlayHelpOnceOpen(HelpId);
    }

    /// <summary>What those who answer need to know of the program and the computer.</summary>
    public static string UserInfo => string.Format(
        CultureInfo.InvariantCulture,
        Terms.UserInfoFormat,
        Platform.ProductName,
        Platform.Version,
        BuildNumber.GetBuildNumber(),
        Platform.DeviceModel,
        Platform.OperatingSystem);

    /// <summary>The link that makes a mail program begin such a mail.</summary>
    public static Uri CreateMailLink(string address, string subject, string body) =>
        new($"mailto:{address}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");

    private IEnumerable<OptionMenuContentModel> CreateContentModels(SupportMenuDialogModel model)
    {
        if (model.DocumentItems is { } items)
        {
            yield return new(Terms.Faq, _ => ShowFaq(items), "icon_help");
        }

        yield return new(Terms.OpinionAndRequestButtonLabel, row => SendMail(row.Label, Terms.MailTemplate1), "icon_gift");
        yield return new(Terms.GameRelatedProblemButtonLabel, row => SendMail(row.Label, Terms.MailTemplate2), "icon_search");
    }

    private void ShowFaq(DocumentItem[] items)
    {
        Group.ShowAsync(this.Dialogs.CreateFaq(Terms.Faq, items)).FireAndForget();
        Close();
    }

    /// <summary>Without an address or a mail program, the player gets the form to paste wherever he likes.</summary>
    private void SendMail(string subject, string bodyHeader)
    {
        var body = $"{bodyHeader}\n\n{UserInfo}";
        if (Addresses.SupportMail is not { } address || !Platform.TryOpen(CreateMailLink(address, subject, body)))
        {
            this.RequireDataBagValue<ClipboardController>().CopyToClipboard($"{subject}\n\n{body}".ReplaceLineEndings());
            this.RequireDataBagValue<Toast>().ShowToast(Terms.CopiedToClipboard);
        }
    }
}
