/*
 * Shows the ticket count and the list of offers, and turns a click on a row into a purchase dialog
 * or a refusal. Count and rows come from the model through bindings, and BuyAsync reads the count
 * afresh at each click.
 */
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Sells tickets for expeditions.</summary>
public sealed class TicketShopDialog : DialogBase<TicketShopDialogModel>, IDialogUser
{
    public TicketShopDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.TicketShopDialog.Title;
        var purse = new Purse(frame, Currency.Ticket, TermDefinition.ExpeditionSelectionDialog.TicketCounts);
        Show(() => string.Format(TermDefinition.ExpeditionSelectionDialog.TicketCountsFormat, Model.ExpeditionTicket), purse.Show);
        var list = frame.AddList(static row => new TicketShopContent(row));
        Show(() => Model.ContentModels, rows =>
        {
            list.View.DataContext = rows;
            list.Placeholder.Content = rows.Length == 0 ? TermDefinition.ShopDialog.ListIsEmpty : "";
        });
        list.View.ItemClicked.Subscribe<TicketShopContentModel>(row => FireAndForget(BuyAsync(row.Master)));
        frame.AddCloseButton(Close);
    }

    /// <summary>
    /// The limit itself still allows a purchase: with a limit of 10, a player with 10 tickets gets
    /// the purchase dialog and one with 11 is refused.
    /// </summary>
    private Task BuyAsync(ExpeditionTicketMaster offer) => Model.ExpeditionTicket > Model.ExpeditionTicketPurchaseUpperLimit
        ? Group.RefuseAsync(TermDefinition.TicketShopDialog.TicketPurchaseUpperLimit)
        : Group.ShowAsync(this.Dialogs.CreatePurchase(
            offer.ProductMaster!, TermDefinition.PurchaseDialog.ConfirmPurchaseExpandMessageFormat, TermDefinition.PurchaseDialog.CompletedPurchaseAddesMessageFormat));
}
