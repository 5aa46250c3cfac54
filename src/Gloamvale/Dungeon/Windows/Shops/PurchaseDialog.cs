using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.Audio;
using Terms = Pelvane.Gloamvale.TermDefinition.PurchaseDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Sells one product for gold or medals. It answers true when the product is the player's.</summary>
public sealed class PurchaseDialog : ResultDialogBase<PurchaseDialogModel, bool>, IOpeningSound, IAudioConsumer
{
    public PurchaseDialog(DialogFrame frame)
    {
        Show(() => Describe(Model), frame.AddText(alignment: Alignment.UpperCenter));
        var gold = new Purse(frame, Currency.Gold, TermDefinition.Common.BuyWithGold);
        var medals = new Purse(frame, Currency.Medal, Terms.BuyMedal);
        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close);
        var buy = buttons.Add(Terms.BuyGoldButtonLabel, GamePad.ButtonType.Y, () => FireAndForget(BuyAsync()), ButtonLook.Golden);
        Show(() => Model.ProductMaster.Price, cost =>
        {
            gold.Show((cost as PriceGold)?.Value.ToSeparateString());
            medals.Show((cost as PriceMedal)?.Value.ToSeparateString());
            buy.IsVisible = cost is not null;
        });
    }

    public IPlayList? OpeningSound => null;

    /// <summary>Lets the player buy a product that has a price in medals. The last step follows when the product is his.</summary>
    public static Task BuyMedalAsync(ProductModel productModel, ProductMaster productMaster, DialogGroup? dialogs, Func<Task> paid) =>
        BuyMedalAsync(productModel, productMaster, (PriceMedal)productMaster.Price!, dialogs, paid);

    /// <summary>Lets the player pay with medals. What is paid for is handed out by the last step, which follows the payment at once.</summary>
    public static Task BuyMedalAsync(ProductModel productModel, PriceMedal price, DialogGroup? dialogs, Func<Task> paid) =>
        BuyMedalAsync(productModel, null, price, dialogs, paid);

    private static Task BuyMedalAsync(ProductModel productModel, ProductMaster? productMaster, PriceMedal price, DialogGroup? dialogs, Func<Task> paid) =>
        AskAndPayAsync(
            dialogs,
            price.Value,
            productModel.Medal.Item,
            Terms.BuyMedalMessageFormat,
            Terms.NotEnoughMedalMessage,
            () => PurchaseDialogModel.PurchaseWithMedal(productModel, productMaster, price),
            paid);

    private static async Task AskAndPayAsync(
        DialogGroup? dialogs, int price, int balance, string questionFormat, string shortageMessage, Func<bool> pay, Func<Task> paid)
    {
        if (balance < price)
        {
            await dialogs.RefuseAsync(shortageMessage);
            return;
        }

        var question = string.Format(
            questionFormat, price.ToSeparateString().ToRichText(ColorConstants.SystemMessageColor), balance.ToSeparateString(), (balance - price).ToSeparateString());
        if (await dialogs.ShowAsync(question, CommonDialogMode.OkCancel))
        {
            await (pay() ? paid() : dialogs.RefuseAsync(shortageMessage));
        }
    }

    private static string Describe(PurchaseDialogModel model) => string.Format(model.ConfirmationTextFormat, model.ProductMaster.Name)
        + (string.IsNullOrEmpty(model.ProductMaster.Description) ? "" : "\n" + model.ProductMaster.Description)
        + model.DescriptionText;

    private Task BuyAsync() => Model.ProductMaster.Price is PriceGold price
        ? AskAndPayAsync(Group, price.Value, Model.Gold, Terms.BuyGoldMessageFormat, TermDefinition.Common.NotEnoughGoldMessage, Model.PurchaseWithGold, CompleteAsync)
        : BuyMedalAsync(Model.ProductModel, Model.ProductMaster, Group, () =>
        {
            Analytics.CustomEvent($"PurchaseWithMedal {Model.ProductMaster.Id}");
            return CompleteAsync();
        });

    private Task CompleteAsync()
    {
        var message = string.Format(Model.ResultTextFormat, Model.ProductMaster.Name);
        Close(true);
        if (message.Length == 0)
        {
            return Task.CompletedTask;
        }

        this.Play(SoundEffects.EffectMoneyCheckOut);
        return Group.ShowAsync(message);
    }
}
