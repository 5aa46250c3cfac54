namespace Pelvane.Gloamvale.Pages;

public sealed class OptionMenuContent : CommonButton<OptionMenuContentModel>
{
    public OptionMenuContent(RowFrame frame)
    {
        Show(() => Model.Label, frame.SetLabelAndState);
        Show(() => Model.Note, frame.SetNote);
        Show(() => Model.IconName, name =>
        {
            frame.Slot.ActiveSelf = name.Length > 0;
            frame.Picture.Sprite = name.Length > 0 ? AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{name}") : null;
        });
    }
}
