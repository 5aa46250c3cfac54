namespace Pelvane.Gloamvale;

/// <summary>Shows a thing that the player has had in his hands.</summary>
public sealed class ItemGalleryDetailDialog : GalleryDetailDialogBase<ItemGalleryDetailDialogModel, ItemGallerySelectionContentModel>
{
    private const float StageSize = 200;

    public ItemGalleryDetailDialog(DialogFrame frame)
        : base(frame, StageSize)
    {
        var picture = Stage.AddChild("Picture", RectTransform.At(Alignment.MiddleCenter, StageSize, StageSize), new Image { PreservesAspect = true });
        Show(() => Model.ItemAchievement.ItemMaster!, item =>
        {
            frame.Title = item.Name;
            picture.SetItemIcon(item);
        });
        Show(() => Model.ItemAchievement.ItemMaster!.Description, frame.AddText(alignment: Alignment.UpperCenter));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
