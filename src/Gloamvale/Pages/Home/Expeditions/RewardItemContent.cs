using PvCommon;

namespace Pelvane.Gloamvale.Pages.Home;

public sealed class RewardItemContent : CommonButton<RewardItemContentModel>
{
    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    public RewardItemContent(RowFrame frame)
    {
        var box = frame.Object.AddSquare("Owned", 40, new Panel { Color = Palette.Ink, Radius = 8 }).Object;
        var check = box.AddChild("Check", RectTransform.Fill(), new Image { Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_check") });
        frame.Label.MostLines = 2;
        Show(() => Model.ItemMaster.Name, frame.Label);
        Show(() => new ItemThumbnailContentModel(Model.ItemMaster.Type, Model.ItemMaster.ImageId, IsCursed: false, IsEquipped: false), frame.Picture.SetItemIcon);
        Show(() => (Model.Probability / 10000.0).ToPercentage(1), frame.Value);
        Show(() => Model.IsAcquired, isAcquired =>
        {
            (box.ActiveSelf, check.Object.ActiveSelf) = (isAcquired is not null, isAcquired is true);
            frame.Picture.Color = isAcquired is true ? Grey : Color.White;
            frame.Label.Color = frame.Value.Color = isAcquired is true ? Palette.Muted : Palette.Text;
        });
    }
}
