using InGame;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonCrystalSelectionContent : CommonButton<DungeonCrystalSelectionContentModel>, IViewResult<DungeonItem>
{
    public DungeonCrystalSelectionContent(RowFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => Model.Item.ToThumbnail(isEquipped: false), model => thumbnail.DataContext = model);
        Show(() => Model.ItemName, frame.Label);
        Show(() => Model.Item.Desc, frame.AddWrappingNote());
    }

    public DungeonItem Result => Model.Item;
}
