namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Lists what is in one reward.</summary>
public sealed class GalleryRewardDetailDialog : DialogBase<GalleryRewardDetailDialogModel>
{
    public GalleryRewardDetailDialog(DialogFrame frame)
    {
        Show(() => Model.Name, name => frame.Title = name);
        var list = frame.AddItems(static row => new GalleryRewardContent(row));
        Show(() => Model.ContentModels, items => list.DataContext = items);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
