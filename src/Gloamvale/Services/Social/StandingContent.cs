namespace Pelvane.Gloamvale;

public sealed class StandingContent : CommonButton<StandingContentModel>
{
    public StandingContent(RowFrame frame)
    {
        Show(() => Model.DungeonName, frame.Label);
        Show(() => Model.Score, frame.Value);
        var check = frame.AddSign("Images/UI/icon_check");
        Show(() => Model, model =>
        {
            var icon = model.Score is null ? "icon_trophy" : model.IsTimeAttack ? "icon_time" : "icon_medal";
            frame.Picture.Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{icon}");
            frame.Picture.Color = model.IsReached ? Color.White : Palette.Line;
            frame.Label.Color = frame.Value.Color = model.IsReached ? Palette.Text : Palette.Muted;
            check.Object.ActiveSelf = model is { Score: null, IsReached: true };
        });
    }
}
