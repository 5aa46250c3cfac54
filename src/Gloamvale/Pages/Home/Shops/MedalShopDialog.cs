using PvCommon;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Sells headgear for medals.</summary>
public sealed class MedalShopDialog : ShopDialogBase<MedalShopDialogModel>
{
    public MedalShopDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.MedalShopDialog.Title;
        Show(() => Model.Medal.ToSeparateString(), new Purse(frame, Currency.Medal, TermDefinition.ShopPurchaseDialog.PossessionMedal).Show);
        SetContentListView(frame.AddList(static row => new MedalShopContent(row)), () => Model.ContentModels);
        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close);
        buttons.Add(TermDefinition.MedalDetailDialog.Title, GamePad.ButtonType.Y, () => Close(ShopNavigationType.Medal));
    }
}
