using Terms = Pelvane.Gloamvale.TermDefinition.DungeonSettingDialog;

namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonSettingContent : CommonButton<DungeonSettingContentModel>
{
    public DungeonSettingContent(RowFrame frame)
    {
        var explanation = frame.AddWrappingNote();
        Show(() => Model.Label, frame.SetLabelAndState);
        Show(() => Model.SettingType, type =>
        {
            var (icon, note) = Explain(type);
            frame.Picture.Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{icon}");
            explanation.Content = note;
        });
    }

    private static (string Icon, string Note) Explain(DungeonSettingType type) => type switch
    {
        DungeonSettingType.FastMode => ("icon_time", Terms.Note_FastMode),
        DungeonSettingType.Sound => ("icon_sound", Terms.Note_Sound),
        DungeonSettingType.LeftHand => ("icon_turn", Terms.Note_LeftHand),
        DungeonSettingType.GamePad => ("icon_settings", Terms.Note_GamePad),
        DungeonSettingType.Swap => ("icon_attack", Terms.Note_Swap),
        _ => ("icon_dash", Terms.Note_Dash),
    };
}
