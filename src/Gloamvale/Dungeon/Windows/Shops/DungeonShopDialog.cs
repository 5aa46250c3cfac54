using Pelvane.Gloamvale.UI;
using PvCommon;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Sells food for monsters during a run. It closes when the player has got some.</summary>
public sealed class DungeonShopDialog : DialogBase<DungeonShopDialogModel>
{
    private const int HelpId = 5900;
    private const float HelpWidth = 140;

    public DungeonShopDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonShopDialog.Title;
        Show(() => Model.Medal.ToSeparateString(), frame.AddValues().Add(TermDefinition.ShopPurchaseDialog.PossessionMedal));
        var list = frame.AddList(DungeonShopContent.Template).View;
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        list.ItemClicked.Subscribe(_ => Close());
        var buttons = frame.AddButtonRow();
        var help = buttons.Add("?", GamePad.ButtonType.LB, () => FireAndForget(this.GetDataBagValue<HelpManager>()!.ForcePlayHelpAsync(HelpId)));
        help.Object.GetComponent<LayoutElement>()!.Width = new LayoutSize(HelpWidth);
        buttons.AddClose(Close, look: ButtonLook.Golden);
    }

    protected override async Task StartAsync(CancellationToken ct)
    {
        await base.StartAsync(ct);
        if (this.GetDataBagValue<HelpManager>() is { } helps)
        {
            await helps.PlayHelpAsync(HelpId);
        }
    }
}
