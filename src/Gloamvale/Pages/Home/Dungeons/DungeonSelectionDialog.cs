using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Lists the dungeons, and answers with the one that the player has looked at and confirmed.</summary>
public sealed class DungeonSelectionDialog : ResultDialogBase<DungeonSelectionDialogModel, DungeonMaster>, IDialogUser
{
    private const int HelpId = 2001;

    public DungeonSelectionDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonSelectionDialog.Title;
        var list = frame.AddList(static row => new DungeonSelectionContent(row));
        list.IsTight = true;
        Show(() => Model.ContentModels, rows => list.View.DataContext = rows);
        list.View.ItemClicked.Subscribe<DungeonSelectionContentModel>(row => FireAndForget(SelectAsync(row.Master)));
        frame.AddCloseButton(Close);
        Loaded.Subscribe(_ => FireAndForget(this.PlayHelpsAsync(
            [HelpId, .. Model.ContentModels.Where(static row => row.IsNew).Select(static row => row.Master.NewAdditionHelpMaster?.Id).OfType<int>()])));
    }

    private async Task SelectAsync(DungeonMaster dungeon)
    {
        if (await Group.ShowAsync<bool>(this.Dialogs.CreateDungeonDetail(dungeon), NavigationToken))
        {
            Close(dungeon);
        }
    }
}
