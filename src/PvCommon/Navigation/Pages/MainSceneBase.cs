using System.Reactive.Subjects;
using GeneratedCommon.Common;
using PvCommon.UI.Controls;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;

namespace TaskNavigation.Behaviours;

/// <summary>The root of the program's scene: it offers services to all views and runs the page groups.</summary>
public abstract class MainSceneBase : FrameworkRootElement
{
    private readonly Subject<Type> _navigating = new();
    private IPageFactory<PageViewBase>? _pageFactory;

    public PageGroupNavigator GroupNavigator { get; } = new();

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
        GroupNavigator.Start(CancelOnDestroy);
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
