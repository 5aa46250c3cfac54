using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Lets a character put on a headgear or take it off, and closes then.</summary>
public sealed class HeadgearSelectionDialog : DialogBase<HeadgearSelectionDialogModel>, IDialogUser
{
    public HeadgearSelectionDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.Common.Headgear;
        var list = frame.AddList(static row => new HeadgearSelectionContent(row));
        Show(() => Model.ContentModels, rows => (list.IsTight, list.View.DataContext) = (rows is not [], rows));
        Show(() => Model.ContentModels is [] ? TermDefinition.Common.NoItemsFoundMessage : "", list.Placeholder);
        list.View.ItemClicked.Subscribe<HeadgearSelectionContentModel>(row => FireAndForget(row.IsEquipped ? TakeOffAsync(row) : TryOnAsync(row)));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }

    private async Task TakeOffAsync(HeadgearSelectionContentModel row)
    {
        if (await Group.ShowAsync(string.Format(TermDefinition.HeadgearSelectionDialog.ConfirmRemoveFormat, row.ItemName), CommonDialogMode.OkCancel))
        {
            Model.RemoveHeadgear();
            Close();
        }
    }

    private async Task TryOnAsync(HeadgearSelectionContentModel row)
    {
        if (await Group.ShowAsync<bool>(this.Dialogs.CreateHeadgearDetail(row.Item, Model.SelectedCharacterMasterId), NavigationToken))
        {
            Model.EquipHeadgear(row.Item);
            Close();
        }
    }
}
