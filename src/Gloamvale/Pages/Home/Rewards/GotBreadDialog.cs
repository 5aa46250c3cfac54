namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows what the fairy has put into the bag.</summary>
public sealed class GotBreadDialog : DialogBase<GotBreadDialogModel>
{
    public GotBreadDialog(DialogFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => Model.Thumbnail, model => thumbnail.DataContext = model);
        Show(() => Model.Description, description => frame.Title = description);
        Show(() => Model.ItemDescription, frame.AddBox());
        HoldBack(frame.AddCloseButton(Close, look: ButtonLook.Golden).UIButton);
    }
}
