/*
 * Shows a message above the rows of the model and a button to close. It returns no answer, so the
 * player's ticks and items stay as they were.
 */
namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Names the ticked items that can't be sold.</summary>
public sealed class HomeFeedItemSellingDialog : DialogBase<HomeFeedItemSellingDialogModel>
{
    public HomeFeedItemSellingDialog(DialogFrame frame)
    {
        frame.AddText(TermDefinition.HomeFeedItemSellingDialog.CannotBeSoldItemAreIncluded, Alignment.UpperCenter);
        var list = frame.AddItems(static row => new HomeFeedItemSellingContent(row));
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
