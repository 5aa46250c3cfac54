namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Sells things for gold, into the bag.</summary>
public sealed class ShopDialog : ShopDialogBase<ShopDialogModel>
{
    private const int HelpId = 2005;

    public ShopDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.ShopDialog.Title;
        var purse = new Purse(frame, Currency.Gold);
        Show(() => TermExtensions.FormatGold(Model.Gold), purse.Show);
        Show(() => $"{TermDefinition.HomeItemSelectionDialog.StorageCountOfBaggage}  {TermExtensions.FormatFraction(Model.BaggageCount, Model.BaggageCapacity)}", purse.Remark);
        SetContentListView(frame.AddList(static row => new ShopContent(row)), () => Model.ContentModels);
        var ways = frame.AddButtonRow();
        ways.Add(TermDefinition.ShopDialog.Sell, GamePad.ButtonType.Y, () => Close(ShopNavigationType.MyBag));
        ways.Add(TermDefinition.MedalShopDialog.Title, GamePad.ButtonType.X, () => Close(ShopNavigationType.MedalShop));
        frame.AddCloseButton(Close);
        this.PlayHelpOnceOpen(HelpId);
    }
}
