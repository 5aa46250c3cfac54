/*
 * Lists what can still be saved from a lost run and lets the player leave it or bring it home.
 * Bringing it home first shows a rewarded movie, and the dialog answers true only when that call
 * reports success.
 */
using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonItemRetrievalDialog;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Offers to save some items of a lost run, and answers whether the player wants them.</summary>
public sealed class DungeonItemRetrievalDialog : ResultDialogBase<DungeonItemRetrievalDialogModel, bool>
{
    public DungeonItemRetrievalDialog(DialogFrame frame)
    {
        frame.AddText(TermDefinition.ConfirmWatchMovieRewardDialog.Description);
        var list = frame.AddItems(static row => new DungeonItemRetrievalContent(row));
        Show(() => Model.Items, items => list.DataContext = items);
        var buttons = frame.AddButtonRow();
        var leave = buttons.Add(Terms.Leave, null, Close, ButtonLook.Red);
        var bringHome = buttons.Add(Terms.BringHome, GamePad.ButtonType.Y, () => FireAndForget(RetrieveAsync()), ButtonLook.Golden);
        HoldBack(leave.UIButton, bringHome.UIButton);
    }

    private async Task RetrieveAsync()
    {
        // Without the reward the dialog stays open, so the player can try again or leave.
        if (await this.RequireDataBagValue<AdManager>().ShowMovieRewardAsync(AdManager.AdType.DungeonSalvage, Terms.SoldOut, NavigationToken))
        {
            Close(true);
        }
    }
}
