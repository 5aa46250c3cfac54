using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>Headings and texts of any length.</summary>
public sealed class KitDocumentDialog : DialogBase<KitDocumentDialogModel>
{
    public KitDocumentDialog(DialogFrame frame)
    {
        frame.Title = "Document";
        Show(() => Model.Items, frame.AddDocument);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
