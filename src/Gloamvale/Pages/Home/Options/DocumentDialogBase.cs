using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Headings and texts of any length.</summary>
public abstract class DocumentDialogBase<TModel> : DialogBase<TModel>
    where TModel : DocumentDialogModelBase
{
    protected DocumentDialogBase(DialogFrame frame)
    {
        Show(() => Model.Title, title => frame.Title = title);
        Show(() => Model.DocumentItems, frame.AddDocument);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
