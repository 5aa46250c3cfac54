using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The menu of a run. It answers with the chosen row, or with nothing.</summary>
public sealed class DungeonMenuDialog : ResultDialogBase<DungeonMenuDialogModel, DungeonMenuDialogResult>
{
    public DungeonMenuDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonMenuDialog.Menu;
        var list = frame.AddList(static row => new DungeonMenuContent(row)).View;
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        list.ItemClicked.Subscribe<DungeonMenuContentModel>(row => Close(row.Result));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
