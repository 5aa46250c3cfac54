/*
 * Draws an item of the bag as a button row with thumbnail, coloured name and note, each bound to
 * the row's model, whose item is also the result of the row.
 */
using InGame;
using Pelvane.Gloamvale.UI;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;

namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonItemSelectionContent : CommonButton<DungeonItemSelectionContentModel>, IViewResult<DungeonItem>
{
    public DungeonItemSelectionContent(RowFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => new ItemThumbnailContentModel(Model.Item, Model.IsEquipped), model => thumbnail.DataContext = model);
        Show(() => Model.Item.DisplayNameWithColor, frame.Label);
        Show(() => Model.Note, frame.Note);
    }

    public DungeonItem Result => Model.Item;
}
