using Pelvane.Gloamvale.Views;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Headings and texts of any length.</summary>
public abstract class DocumentDialogBase<TModel> : DialogBase<TModel>
    where TModel : DocumentDialogModelBase
{
    protected DocumentDialogBase(DialogFrame frame)
    {
        Show(() => Model.Title, title => frame.Title = title);
        var list = frame.AddDocument();
        Show(() => Model.DocumentItems, items => list.DataContext = items.ToContentModel());
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
