using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Sells food for monsters during a run. It closes when the player has got some.</summary>
public sealed class DungeonShopDialog : DialogBase<DungeonShopDialogModel>
{
    private const int HelpId = 5900;

    public DungeonShopDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonShopDialog.Title;
        Show(() => Model.Medal.ToSeparateString(), new Purse(frame, Currency.Medal, TermDefinition.ShopPurchaseDialog.PossessionMedal).Show);
        var list = frame.AddList(DungeonShopContent.Template).View;
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        list.ItemClicked.Subscribe(_ => Close());
        var buttons = frame.AddButtonRow();
        buttons.Add(TermDefinition.DungeonShopDialog.Tips, GamePad.ButtonType.LB, () => FireAndForget(this.RequireDataBagValue<HelpManager>().ForcePlayHelpAsync(HelpId)));
        buttons.AddClose(Close, look: ButtonLook.Golden);
        this.PlayHelpOnceOpen(HelpId);
    }
}
