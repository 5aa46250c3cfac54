namespace Pelvane.Gloamvale.Pages.Home;

public sealed class MemoriesContent : CommonButton<MemoriesContentModel>
{
    public MemoriesContent(RowFrame frame)
    {
        Show(() => Model.Label, frame.Label);
        Show(() => Model.MemoriesDialogResult, result => frame.Picture.Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{GetIconName(result)}"));
        Show(() => Model.Progress, progress =>
        {
            frame.Value.Content = progress?.Format() ?? "";
            frame.Value.Color = progress?.Top == progress?.Bottom ? Palette.Gold : Palette.Text;
        });
    }

    private static string GetIconName(MemoriesDialogResult result) => result switch
    {
        MemoriesDialogResult.Ranking => "icon_dungeon",
        MemoriesDialogResult.EnemyGallery => "icon_gallery",
        MemoriesDialogResult.ItemGallery => "icon_item",
        MemoriesDialogResult.EquipmentGallery => "icon_attack",
        MemoriesDialogResult.History => "icon_time",
        MemoriesDialogResult.Achievements => "icon_trophy",
        MemoriesDialogResult.Leaderboards => "icon_medal",
        _ => "icon_records",
    };
}
