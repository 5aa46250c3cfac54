using System.Collections;
using InGame;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonItemSelectionContent : CommonButton<DungeonItemSelectionContentModel>, IViewResult<DungeonItem>
{
    public DungeonItemSelectionContent(RowFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => Model.Item.ToThumbnail(Model.IsEquipped), model => thumbnail.DataContext = model);
        Show(() => Model.ItemName, frame.Label);
        Show(() => Model.Note, frame.AddWrappingNote());
        Show(() => Model.IsSelected, isSelected =>
        {
            if (isSelected)
            {
                StartRoutine(PointOut(Object.GetComponent<Panel>()!));
            }
        });
    }

    public DungeonItem Result => Model.Item;

    private static IEnumerator PointOut(Panel row)
    {
        var (color, line) = (row.Color, row.LineColor);
        yield return new WaitForSeconds(1);
        Highlight();
        yield return new WaitForSeconds(0.3f);
        (row.Color, row.LineColor) = (color, line);
        yield return new WaitForSeconds(0.3f);
        Highlight();

        void Highlight() => (row.Color, row.LineColor) = (Palette.Line, Palette.Gold);
    }
}
