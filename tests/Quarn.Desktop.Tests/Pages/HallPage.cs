/*
 * Builds the hall page, where lanterns are listed and sold. SetData fills the list from the hall,
 * a click on a row opens the dialog for that lantern, and the answer goes into the status line.
 * The way to the cellar is separate: LeaveAsync waits for its button.
 */
using GeneratedCommon.Tasks;
using PvCommon;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using TaskNavigation.Behaviours;
using TaskNavigation.Navigatables.Dialogs;

namespace Quarn.Desktop.Tests.Pages;

internal sealed class HallPage : PageViewBase<PagesScene>
{
    private readonly Text _status;
    private readonly ButtonView _cellar;
    private readonly SortedSelector _list;

    private HallPage(QuarnObject page)
    {
        var column = PageColumn.Add(page, "Lantern Hall");
        _status = column.AddChild("Status", new RectTransform(), new Text { Color = Palette.Muted, Alignment = Alignment.UpperCenter, Content = "Choose a lantern" });
        var list = new ListFrame(column, new RectTransform());
        list.ScrollView.Object.AddComponent(new LayoutElement { Height = new LayoutSize(0, 0, 1) });
        // The selector sits on the rows' own object and makes its rows from the lantern template.
        _list = list.Rows.AddComponent(new SortedSelector { ContentPrefab = LanternRow.Template });
        var buttons = column.AddChild("Buttons", new RectTransform(), new HorizontalLayoutGroup { Spacing = 16 }).Object;
        _cellar = ButtonFrame.Add(buttons, "Down to the cellar", new ButtonView());
    }

    public static Template Template { get; } = Template.For("Pages/HallPage", static () =>
    {
        var page = new QuarnObject("HallPage", RectTransform.Fill());
        page.AddComponent(new CanvasGroup());
        return page.AddComponent(new HallPage(page));
    });

    public Task<ViewEventPattern> LeaveAsync(CancellationToken ct) => _cellar.Click.ToFirstTask(ct);

    /// <summary>
    /// The handler can't be awaited, so the offer runs on by itself while the dialog is open.
    /// </summary>
    protected override void StartInternal() => _list.ItemClicked.Subscribe<Lantern>(lantern => FireAndForget(OfferAsync(lantern)));

    protected override void SetData(object? data)
    {
        // Other data, null included, leaves the list as it is and starts no updates.
        if (data is LanternHall hall)
        {
            _list.DataContext = hall.Lanterns;
            // Changes the hall five times a second while the page shows it.
            AddIntervalUpdateForDataContext(hall.ChangeOne, TimeSpan.FromSeconds(0.2));
        }
    }

    /// <summary>
    /// Waits for the dialog's answer: null means nothing was bought, while 40 for lantern 3 gives
    /// "Lantern 3 is yours for 40 G".
    /// </summary>
    private async Task OfferAsync(Lantern lantern)
    {
        var dialogs = this.GetDataBagValue<DialogGroup>();
        var price = await dialogs.ShowAsync<int?>(new LanternDialogModel(lantern), NavigationToken);
        _status.Content = price is null ? $"{lantern.Name} stays here" : $"{lantern.Name} is yours for {price} G";
    }
}
