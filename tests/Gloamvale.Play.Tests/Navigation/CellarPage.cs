/*
 * Shows a short text and one button, whose first click completes the task that the navigator waits
 * on to leave the page.
 */
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.UI;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;
using TaskNavigation.Behaviours;

namespace Gloamvale.Play.Tests.Navigation;

public sealed class CellarPage : PageViewBase<PagesScene>, INonrecyclablePage
{
    private readonly CommonButton _back;

    public CellarPage(PageFrame frame)
    {
        frame.Title = "The Cellar";
        frame.AddText("No lantern burns down here.\nSomething breathes behind the barrels.", Alignment.MiddleCenter).Color = Palette.Muted;
        _back = frame.AddButtonRow().Add("Back up, quickly", new CommonButton(), ButtonLook.Golden);
    }

    /// <summary>
    /// The page itself doesn't navigate. The navigator chooses the target.
    /// </summary>
    public Task<ViewEventPattern> LeaveAsync(CancellationToken ct) => _back.Click.ToFirstTask(ct);
}
