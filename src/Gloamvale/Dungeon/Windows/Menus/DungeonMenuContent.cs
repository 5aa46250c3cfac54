namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonMenuContent : CommonButton<DungeonMenuContentModel>
{
    public DungeonMenuContent(RowFrame frame)
    {
        Show(() => Model.Title, frame.Label);
        Show(() => Model.Icon, icon => frame.Picture.Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{icon}"));
    }
}
