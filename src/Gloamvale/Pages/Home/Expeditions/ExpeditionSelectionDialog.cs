using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.ExpeditionSelectionDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Answers with the expedition that the player has decided on. It doesn't start it.</summary>
public sealed class ExpeditionSelectionDialog : ResultDialogBase<ExpeditionSelectionDialogModel, ExpeditionMaster>, IDialogUser
{
    private const int HelpId = 2003;

    public ExpeditionSelectionDialog(DialogFrame frame)
    {
        frame.Title = Terms.Title;
        var purse = new Purse(frame, Currency.Ticket);
        Show(() => string.Format(Terms.TicketCountsFormat, Model.ExpeditionTicket), purse.Show);
        Show(() => $"{Terms.AvailableCounts}  {string.Format(Terms.AvailableCountsFormat, Model.CompleteInstantlyRemainingCount)}", purse.Remark);
        var list = frame.AddList(ExpeditionSelectionContent.Template).View;
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        list.ItemClicked.Subscribe<ExpeditionSelectionContentModel>(row => FireAndForget(SelectAsync(row.Master)));
        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close);
        buttons.Add(Terms.BuyTicket, GamePad.ButtonType.Y, () => FireAndForget(Group.ShowAsync(this.Dialogs.CreateTicketShop())));
        this.PlayHelpOnceOpen(HelpId);
    }

    private async Task SelectAsync(ExpeditionMaster master)
    {
        if (!Model.IsUnlocked(master.Id))
        {
            await Group.ShowAsync(master.UnlockMessage ?? master.UnlockCondition!.Format());
        }
        else if (await Group.ShowAsync<bool>(this.Dialogs.CreateExpeditionDetail(master.Id)))
        {
            Close(master);
        }
    }
}
