namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Shows what has happened in this run.</summary>
public sealed class DungeonMessageHistoryDialog : DialogBase<DungeonMessageHistoryDialogModel>
{
    public DungeonMessageHistoryDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonMessageHistoryDialog.Title;
        var list = frame.AddList(DungeonMessageHistoryContent.Template);
        list.IsReadOnly = true;
        Show(() => Model.ContentModels, rows => list.View.DataContext = rows);
        Show(() => Model.ContentModels is [] ? TermDefinition.DungeonMessageHistoryDialog.NoMessageHistoriesFoundMessage : "", list.Placeholder);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
