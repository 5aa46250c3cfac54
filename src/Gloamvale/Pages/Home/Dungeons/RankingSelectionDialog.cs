using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Answers with the id of the dungeon whose ranking the player wants to see.</summary>
public sealed class RankingSelectionDialog : ResultDialogBase<RankingSelectionDialogModel, int?>
{
    public RankingSelectionDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.RankingSelectionDialog.Title;
        var list = frame.AddList(static row => new DungeonSelectionContent(row));
        Show(() => Model.ContentModels, rows => (list.IsTight, list.View.DataContext) = (rows is not [], rows));
        Show(() => Model.ContentModels is [] ? TermDefinition.RankingSelectionDialog.Empty : "", list.Placeholder);
        list.View.ItemClicked.Subscribe<DungeonSelectionContentModel>(row => Close(row.DungeonMasterId));
        frame.AddCloseButton(Close);
    }
}
