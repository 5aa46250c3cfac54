/*
 * Offers one lantern and closes with its price or without one. The constructor only lays out the
 * texts and buttons; the lantern arrives later with the data context, which fills in the texts.
 * Buying takes a second dialog.
 */
using PvCommon;
using PvCommon.UI.Frames;
using TaskNavigation.Navigatables.Dialogs;

namespace Quarn.Desktop.Tests.Pages;

/// <summary>Sells a lantern, and answers with the price that was paid.</summary>
internal sealed class LanternDialog : ResultDialogBase<int?>
{
    private readonly Text _title;
    private readonly Text _description;

    public LanternDialog(DialogFrame frame)
    {
        _title = frame.Title;
        _description = frame.AddText();
        var close = frame.AddButton("Not today", new ButtonView());
        var buy = frame.AddButton("Buy", new ButtonView(), isPrimary: true);
        close.Click.Subscribe(_ => Close());
        buy.Click.Subscribe(_ => FireAndForget(BuyAsync()));
        FirstSelected = buy.Object.GetComponent<Button>();
    }

    /// <summary>
    /// Only valid once the data context holds a LanternDialogModel.
    /// </summary>
    private Lantern Lantern => ((LanternDialogModel)DataContext!).Lantern;

    protected override void OnDataContextChanged()
    {
        base.OnDataContextChanged();
        _title.Content = Lantern.Name;
        _description.Content = "It burns for three nights, whatever the wind says. The keeper wants "
            + $"<color=#F0BE48>{Lantern.Price} G</color> for it.";
    }

    /// <summary>
    /// Only "Yes" closes this dialog, with the price as its result. After "No" it stays open, and
    /// the player may choose again.
    /// </summary>
    private async Task BuyAsync()
    {
        if (await Group.ShowAsync($"Really spend {Lantern.Price} G?", CommonDialogMode.OkCancel, buttonLabels: ["No", "Yes"]))
        {
            Close(Lantern.Price);
        }
    }
}
