using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonSettingContent : CommonButton<DungeonSettingContentModel>
{
    public DungeonSettingContent(RowFrame frame) => Show(() => Model.Label, frame.Label);
}
