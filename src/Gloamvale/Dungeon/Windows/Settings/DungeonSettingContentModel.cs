using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>A setting as it is now.</summary>
public sealed partial class DungeonSettingContentModel : BindableBase
{
    public DungeonSettingContentModel(DungeonSettingType settingType) => (SettingType, Label) = (settingType, "");

    public DungeonSettingType SettingType { get; }

    [BindableProperty] public partial string Label { get; set; }
}
