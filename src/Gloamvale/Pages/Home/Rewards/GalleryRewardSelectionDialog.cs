namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Lists the steps of a ladder of rewards, and marks those that were received.</summary>
public sealed class GalleryRewardSelectionDialog : DialogBase<GalleryRewardSelectionDialogModel>
{
    public GalleryRewardSelectionDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.GalleryRewardSelectionDialog.Title;
        var list = frame.AddList(static row => new GalleryRewardSelectionContent(row));
        Show(() => Model.RewardContentModels, steps => list.View.DataContext = steps);
        frame.AddCloseButton(Close);
    }
}
