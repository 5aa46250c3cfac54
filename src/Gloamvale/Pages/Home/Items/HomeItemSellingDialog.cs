using PvCommon.Audio;
using Terms = Pelvane.Gloamvale.TermDefinition.ConfirmSellItemsDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows what some items fetch, and answers whether the player sells them. It asks twice for what is equipped.</summary>
public sealed class HomeItemSellingDialog : ResultDialogBase<HomeItemSellingDialogModel, bool>, IOpeningSound
{
    public HomeItemSellingDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.HomeItemSellingDialog.Title;
        frame.AddText(Terms.Description, Alignment.UpperCenter);
        var list = frame.AddLongList(static row => new HomeItemSellingContent(row));
        list.IsReadOnly = true;
        Show(() => Model.ContentModels, rows => list.View.DataContext = rows);
        var total = frame.AddValues().Add(Terms.TotalSellingPrice);
        total.Color = Palette.Gold;
        Show(() => TermExtensions.FormatGold(Model.TotalPrice), total);

        var answers = frame.AddButtonRow();
        answers.Add(TermDefinition.Common.Cancel, GamePad.ButtonType.B, Close);
        answers.Add(TermDefinition.Common.Ok, GamePad.ButtonType.A, () => FireAndForget(ConfirmAsync()), ButtonLook.Golden);
    }

    IPlayList? IOpeningSound.OpeningSound => null;

    private async Task ConfirmAsync() => Close(!Model.ContainsEquippedItem || await Group.ShowAsync(Terms.ConfirmEquipped, CommonDialogMode.OkCancel));
}
