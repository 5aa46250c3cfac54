using System.Reactive.Linq;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.UI;
using PvCommon;
using PvCommon.Input.Quarn;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;
using SystemAsync;
using TaskNavigation.Behaviours;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Navigation;

/// <summary>Two groups of pages, with dialogs above them. It needs a booted frame loop, with or without a window.</summary>
public sealed class PagesScene : CachedPageMainSceneBase
{
    private const float CoverSeconds = 0.15f;

    public required QuarnObject DialogPanel { get; init; }

    /// <summary>Hides the change from one page to the next.</summary>
    public required CanvasGroup Cover { get; init; }

    /// <summary>The first group to show; without it, the hall.</summary>
    public PageGroupItem? First { get; init; }

    public static PagesScene Build(PageGroupItem? first = null)
    {
        FrameTemplates.Add(World.Current.Resources, typeof(PagesScene).Assembly);
        GameTemplates.Add(World.Current.Resources);

        var canvas = Canvas.Create("Pages").Object;
        canvas.AddChild("Background", RectTransform.Fill(), new Image { Gradient = new Gradient(Palette.Panel, Palette.Ink) });
        var pages = new QuarnObject("Pages", RectTransform.Fill(), canvas);
        var cache = new QuarnObject("Cache", RectTransform.Fill(), canvas);
        var cover = canvas.AddChild("Cover", RectTransform.Fill(), new Image { Gradient = new Gradient(Palette.Panel, Palette.Ink) });
        var dialogs = new QuarnObject("Dialogs", RectTransform.Fill(), canvas);
        Canvas.Create("Selection", 1000).Object.AddChild("Frame", new RectTransform(), new SelectionFrame());
        return canvas.AddComponent(new PagesScene
        {
            PagePanel = pages,
            PageCachePanel = cache,
            DialogPanel = dialogs,
            First = first,
            Cover = cover.Object.AddComponent(new CanvasGroup()),
        });
    }

    protected override Task InitializeNavigator(PageGroupNavigator navigator)
    {
        var gamePad = Object.AddComponent(new GamePadController());
        this.SetDataBagValue(gamePad);
        var escape = new KeyHandler(Key.Escape, static () => true);
        FireAndForget(TaskHelper.Run(escape));
        var manager = new DialogManager(escape.KeyUp.Merge(gamePad.Canceled));
        this.SetDataBagValue(manager.Create(DialogPanel, DialogPanel, CancellationToken.None, 1));

        if (First is not null)
        {
            navigator.Add(First);
        }

        navigator.Add(
            PageGroupItem.Item("Hall", static () => new LanternHall(), static hall => new HallNavigator(hall)),
            PageGroupItem.Item("Cellar", static () => new object(), static model => new CellarNavigator(model)));
        Cover.SetVisible(false);
        navigator.PageDisposing.Subscribe(_ =>
        {
            Cover.BlocksPointer = true;
            return Cover.FadeAsync(1, CoverSeconds);
        });
        navigator.PageNavigatedFrom.Subscribe(_ => Cover.SetVisible(false));
        return Task.CompletedTask;
    }
}
