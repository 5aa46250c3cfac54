/*
 * Builds the cellar page: a title, a muted text in the middle and one button that leads back. The
 * template's function creates the page object, and the private constructor fills it and keeps the
 * button. Navigation then waits on LeaveAsync for the way out.
 */
using GeneratedCommon.Tasks;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using TaskNavigation.Behaviours;

namespace Quarn.Desktop.Tests.Pages;

internal sealed class CellarPage : PageViewBase<PagesScene>, INonrecyclablePage
{
    private readonly ButtonView _back;

    private CellarPage(QuarnObject page)
    {
        var column = PageColumn.Add(page, "The Cellar");
        var text = column.AddChild("Text", new RectTransform(), new Text
        {
            Content = "No lantern burns down here.\nSomething breathes behind the barrels.",
            Color = Palette.Muted,
            Alignment = Alignment.MiddleCenter,
        });
        text.Object.AddComponent(new LayoutElement { Height = new LayoutSize(0, 0, 1) });
        _back = ButtonFrame.Add(column, "Back up, quickly", new ButtonView(), isPrimary: true);
    }

    public static Template Template { get; } = Template.For("Pages/CellarPage", static () =>
    {
        var page = new QuarnObject("CellarPage", RectTransform.Fill());
        page.AddComponent(new CanvasGroup());
        return page.AddComponent(new CellarPage(page));
    });

    /// <summary>
    /// Completes with the first click on the button, whose event tells the navigation that the
    /// player leaves.
    /// </summary>
    public Task<ViewEventPattern> LeaveAsync(CancellationToken ct) => _back.Click.ToFirstTask(ct);
}
