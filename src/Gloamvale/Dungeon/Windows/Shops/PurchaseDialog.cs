using PvCommon;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Asks before something is paid.</summary>
public static class PurchaseDialog
{
    /// <summary>Lets the player pay with medals. What is paid for is handed out by the last step, which follows the payment at once.</summary>
    public static async Task BuyMedalAsync(ProductModel productModel, PriceMedal price, DialogGroup? dialogs, Func<Task> paid)
    {
        var medals = productModel.Medal.Item;
        if (medals < price.Value)
        {
            await dialogs.ShowAsync(TermDefinition.PurchaseDialog.NotEnoughMedalMessage);
            return;
        }

        var question = string.Format(
            TermDefinition.PurchaseDialog.BuyMedalMessageFormat,
            price.Value.ToSeparateString().ToRichText(ColorConstants.SystemMessageColor),
            medals.ToSeparateString(),
            (medals - price.Value).ToSeparateString());
        if (!await dialogs.ShowAsync(question, CommonDialogMode.OkCancel))
        {
            return;
        }

        if (productModel.PurchaseWithMedal(price))
        {
            await paid();
        }
        else
        {
            await dialogs.ShowAsync(TermDefinition.PurchaseDialog.NotEnoughMedalMessage);
        }
    }
}
