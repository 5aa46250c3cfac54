/*
 * Shows the offer for one lantern and closes with a result of type int?. Buying asks once more and
 * then closes with the price, while the other button closes without one.
 */
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Navigation;

/// <summary>Sells a lantern, and answers with the price that was paid.</summary>
public sealed class LanternDialog : ResultDialogBase<LanternDialogModel, int?>
{
    public LanternDialog(DialogFrame frame)
    {
        Show(() => Model.Lantern.Name, name => frame.Title = name);
        Show(() => Model.Offer, frame.AddText());
        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close, "Not today");
        buttons.Add("Buy", GamePad.ButtonType.A, () => FireAndForget(BuyAsync()), ButtonLook.Golden);
    }

    private async Task BuyAsync()
    {
        // After a No the dialog stays open, so that he can still choose either button.
        if (await Group.ShowAsync($"Really spend {Model.Lantern.Price} G?", CommonDialogMode.OkCancel, buttonLabels: ["No", "Yes"]))
        {
            Close(Model.Lantern.Price);
        }
    }
}
