using System.Collections;
using System.Reactive.Subjects;
using GeneratedCommon.Common;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;

namespace TaskNavigation.Behaviours;

/// <summary>The root of the program's scene: it offers services to all views and runs the page groups.</summary>
public abstract class MainSceneBase : FrameworkRootElement
{
    /// <summary>The template that builds the main scene for a page that was opened alone.</summary>
    public const string TemplateName = "Main";

    private readonly Subject<Type> _navigating = new();
    private IPageFactory<PageViewBase>? _pageFactory;

    /// <summary>True while the main scene starts in place of a page that was opened alone.</summary>
    public static bool IsDebugNavigation => DebugSceneName is not null;

    public PageGroupNavigator GroupNavigator { get; } = new();

    /// <summary>The name of that page's root object.</summary>
    protected static string? DebugSceneName { get; private set; }

    /// <summary>The class of each page that is about to be made.</summary>
    protected IObservable<Type> Navigating => _navigating;

    /// <summary>Shows a page of a class; only page navigators call it.</summary>
    /// <param name="onDestroying">Runs before the former page goes.</param>
    public async Task<TPage> NavigateAsync<TPage>(Func<Task> onDestroying)
        where TPage : PageViewBase
    {
        _navigating.OnNext(typeof(TPage));
        var page = await _pageFactory!.CreateAsync<TPage>(onDestroying);
        OnNewSceneInitialized();
        return page;
    }

    /// <summary>Builds the main scene and hands it over when it is ready, with no page group started.</summary>
    internal static IEnumerator NavigateToMainIterator(string debugSceneName, Action<MainSceneBase> callback)
    {
        DebugSceneName = debugSceneName;
        try
        {
            var template = World.Current.Resources.FindAll(TemplateName, typeof(Template)) is [Template found, ..] ? found : null;
            var scene = template?.Instantiate().GetComponentInChildren<MainSceneBase>()
                ?? throw new InvalidOperationException($"'{debugSceneName}' was opened alone. Add a template '{TemplateName}' that builds the main scene.");
            while (!scene.InitializedTask.IsCompleted)
            {
                yield return null;
            }

            callback(scene);
        }
        finally
        {
            DebugSceneName = null;
        }
    }

    /// <summary>Offers the scene's services and adds the page groups, of which the first one then starts.</summary>
    protected abstract Task InitializeNavigator(PageGroupNavigator navigator);

    protected abstract IPageFactory<PageViewBase> CreatePageFactory();

    /// <summary>A new page has taken the former one's place, still without its data context.</summary>
    protected virtual void OnNewSceneInitialized()
    {
    }

    protected override async Task StartAsync(CancellationToken ct)
    {
        await base.StartAsync(ct);
        GroupNavigator.SetSynchronizationContext(SynchronizationContext);
        _pageFactory = CreatePageFactory();
        GroupNavigator.PageNavigatorCreated.Subscribe(Equip).AddTo(Disposables);
        this.SetDataBagValue(GroupNavigator);
        await InitializeNavigator(GroupNavigator);
        if (!IsDebugNavigation)
        {
            GroupNavigator.Start(CancelOnDestroy);
        }
    }

    private void Equip(IPageNavigatorBase created)
    {
        if (created is PageNavigatorBase navigator)
        {
            navigator.MainScene = this;
            navigator.SynchronizationContext = SynchronizationContext;
        }
    }
}
