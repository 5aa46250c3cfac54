/*
 * Fills one row with an offer's name, note and price, through bindings that read the model and
 * write to the frame.
 */
using PvCommon;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The row of an offer of tickets.</summary>
public sealed class TicketShopContent : CommonButton<TicketShopContentModel>
{
    public TicketShopContent(RowFrame frame)
    {
        frame.Picture.Sprite = Currency.Ticket.LoadIcon();
        var price = new PriceTag(frame);
        Show(() => Model.Master.ProductMaster!.Name, frame.Label);
        Show(() => Model.Master.SalesCopy, copy => frame.SetNote(copy is "" ? null : copy));
        Show(() => Model.Master.ProductMaster!.Price, cost =>
        {
            // A price other than gold goes under medals; if it is no PriceMedal either, amount is
            // null and shows as empty text.
            var (currency, amount) = cost is PriceGold gold
                ? (Currency.Gold, TermExtensions.FormatGold(gold.Value))
                : (Currency.Medal, (cost as PriceMedal)?.Value.ToSeparateString());
            price.Show(currency, amount ?? "");
        });
    }
}
