using System.Globalization;
using Terms = Pelvane.Gloamvale.TermDefinition.ExpeditionDetailDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows what an expedition takes and may bring. It answers true when the player decides on it.</summary>
public sealed class ExpeditionDetailDialog : ResultDialogBase<ExpeditionDetailDialogModel, bool>, IDialogUser
{
    private const float PictureHeight = 260;

    public ExpeditionDetailDialog(DialogFrame frame)
    {
        Show(() => Model.Name, name => frame.Title = name);
        var land = ExpeditionPicture.Add(frame.Body, PictureHeight);
        Show(() => Model.ImageId, id => this.ShowLand(land, id));
        Show(() => Model.Description, frame.AddText(alignment: Alignment.UpperCenter));
        var values = frame.AddValues();
        Show(() => Model.NecessaryTime.FormatDigital(), values.Add(Terms.RequiredTime));
        Show(
            () => Model.RequiredTicketCount == 0 ? Terms.NoTicketsRequired : Model.RequiredTicketCount.ToString(CultureInfo.InvariantCulture),
            values.Add(Terms.RequiredTicketCounts));
        frame.AddText(TermDefinition.DungeonConfirmationDialog.GoDungeon, Alignment.UpperCenter);
        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close, TermDefinition.Common.Back);
        buttons.Add(TermDefinition.RewardListDialog.Title, GamePad.ButtonType.Y, () => FireAndForget(
            Group.ShowAsync(this.Dialogs.CreateRewardList(Model.CreateRewardContentModels()))));
        frame.AddButton(TermDefinition.Common.Decide, GamePad.ButtonType.A, () => Close(true), ButtonLook.Golden);
    }
}
