using PvCommon;
using Terms = Pelvane.Gloamvale.TermDefinition.ShopPurchaseDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>
/// Shows an entry of a shop. True means that the player wants what costs gold, or has bought what costs medals.
/// </summary>
public sealed class ShopPurchaseDialog : ResultDialogBase<ShopPurchaseDialogModel, bool>, IDialogUser
{
    private const float StageSize = 280;
    private const float IconSize = 150;

    public ShopPurchaseDialog(DialogFrame frame)
    {
        Show(() => Model.Name, name => frame.Title = name);
        AddPreview(frame.Body);
        Show(() => Model.Description, frame.AddText(alignment: Alignment.UpperCenter));
        var ability = frame.AddBox();
        Show(() => Model.GetAbilityEffectText(), text =>
        {
            ability.Content = $"{TermDefinition.Common.Ability.ToRichText(Palette.Muted)}\n{text}";
            ability.Object.Parent!.ActiveSelf = text.Length > 0;
        });

        var gold = new Purse(frame, Currency.Gold, Terms.Gold);
        var medals = new Purse(frame, Currency.Medal, Terms.PossessionMedal);
        var question = frame.AddText(alignment: Alignment.UpperCenter);
        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close);
        var buy = buttons.Add("", GamePad.ButtonType.A, () => FireAndForget(BuyAsync()), ButtonLook.Golden);
        Show(() => Model, model =>
        {
            var inGold = (model.Master as ShopMasterGold)?.SellingPrice;
            var inMedals = ((model.Master as ShopMasterMedal)?.ProductMaster!.Price as PriceMedal)?.Value;
            gold.Show(FormatBalance(model.Gold, inGold));
            medals.Show(FormatBalance(model.Medal, inMedals));
            buy.Label = inGold is null ? Terms.PurchaseWithCharge : Terms.Purchase;
            question.Content = (inGold, inMedals) switch
            {
                ({ } price, _) => string.Format(Terms.ConfirmPurchaseWithGoldFormat, FormatPrice(price), model.NameWithColor),
                (_, { } price) => string.Format(Terms.ConfirmPurchaseWithMedalFormat, FormatPrice(price), "", model.Name),
                _ => "",
            };
        });
    }

    private static string FormatPrice(int price) => price.ToSeparateString().ToRichText(ColorConstants.SystemMessageColor);

    /// <summary>Null for money in which the entry has no price.</summary>
    private static string? FormatBalance(int balance, int? price) =>
        price is null ? null : balance.ToSeparateString().ToRichText(balance >= price ? ColorConstants.DefaultColor : ColorConstants.NegativeColor);

    private void AddPreview(QuarnObject body)
    {
        var ground = body.AddChild("Preview", new RectTransform(), new Panel { Color = Palette.Ink }).Object;
        var size = ground.AddComponent(new LayoutElement());
        var icon = ground.AddChild("Icon", RectTransform.At(Alignment.MiddleCenter, IconSize, IconSize), new Image { PreservesAspect = true });
        var stage = ground.AddChild("Character", RectTransform.At(Alignment.MiddleCenter, StageSize, StageSize), new RawImage());
        var character = ground.AddComponent(new RenderCharacterView(stage, turnEnabled: true));
        Show(() => Model, model =>
        {
            size.Height = new LayoutSize(model.RenderCharacter is null ? IconSize + 40 : StageSize);
            stage.Object.ActiveSelf = false;
            character.DataContext = model.RenderCharacter;
            icon.Object.ActiveSelf = false;
            if (model.Thumbnail is { } thumbnail)
            {
                icon.SetItemIcon(thumbnail.ItemType, thumbnail.ImageId);
            }
        });
    }

    private async Task BuyAsync()
    {
        if (Model.Master is not ShopMasterMedal entry)
        {
            Close(true);
        }
        else if (!Model.CanEquip)
        {
            await Group.ShowAsync(Terms.UnlockedCharacter);
        }
        else if (await Group.ShowAsync<bool>(this.Dialogs.CreatePurchase(
            entry.ProductMaster!, TermDefinition.PurchaseDialog.ConfirmPurchaseExpandMessageFormat, TermDefinition.ConfirmWatchMovieRewardDialog.ResultTextFormat)))
        {
            Close(true);
        }
    }
}
