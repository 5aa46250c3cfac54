/*
 * Lists the lanterns of a hall that keeps changing while the page is shown. A click on a row opens
 * the lantern's dialog, and its answer goes into the heading. The button below completes the task
 * that the navigator waits on.
 */
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.UI;
using PvCommon;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Navigation;

/// <summary>Offers lanterns, and a way down.</summary>
public sealed class HallPage : PageViewBase<PagesScene>
{
    private readonly Text _status;
    private readonly CommonButton _cellar;

    public HallPage(PageFrame frame)
    {
        frame.Title = "Lantern Hall";
        _status = frame.AddHeading("Choose a lantern");
        var list = frame.AddList(static row => new LanternRow(row)).View;
        // Reads the hall through a lambda, as the data context isn't set yet in the constructor.
        Show(() => ((LanternHall)DataContext!).Lanterns, lanterns => list.DataContext = lanterns);
        list.ItemClicked.Subscribe<Lantern>(lantern => FireAndForget(OfferAsync(lantern)));
        _cellar = frame.AddButtonRow().Add("Down to the cellar", new CommonButton());
    }

    public Task<ViewEventPattern> LeaveAsync(CancellationToken ct) => _cellar.Click.ToFirstTask(ct);

    protected override void SetData(object? data)
    {
        if (data is LanternHall hall)
        {
            // Changes the stock five times a second, also while a dialog is open.
            AddIntervalUpdateForDataContext(hall.ChangeOne, TimeSpan.FromSeconds(0.2));
        }
    }

    private async Task OfferAsync(Lantern lantern)
    {
        var dialogs = this.GetDataBagValue<DialogGroup>();
        var price = await dialogs.ShowAsync<int?>(new LanternDialogModel(lantern), NavigationToken);
        // Null means that nothing was bought. The lantern stays in the list either way.
        _status.Content = price is null ? $"{lantern.Name} stays here" : $"{lantern.Name} is yours for {price} G";
    }
}
