using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using PvCommon.Tests.Frame;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigatables;
using TaskStateMachine;

namespace PvCommon.Tests.Navigation;

public sealed class PageTests : IDisposable
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly UnhandledExceptions _reports = [];
    private readonly TestScene _scene;

    public PageTests()
    {
        _loop.Step();
        _scene = TestScene.Build();
        _loop.Step(40);
    }

    public void Dispose()
    {
        _reports.Dispose();
        Assert.Empty(_reports);
    }

    [Fact]
    public void PageEventsComeInTheirOrder()
    {
        Assert.Equal(["Destroying none", "NavigatedFrom HomePage", "DataContextChanged HomePage", "Loaded HomePage"], _scene.Events);
        var home = _scene.Page;
        _scene.Events.Clear();

        Go(new TransitionKey("RanchPage", "a model"));

        Assert.Equal(
            [
                "Disposing HomePage HomePage>RanchPage",
                "NavigatingTo HomePage HomePage>RanchPage",
                "Destroying none",
                "NavigatedFrom RanchPage HomePage>RanchPage",
                "DataContextChanged RanchPage HomePage>RanchPage",
                "Loaded RanchPage HomePage>RanchPage",
            ],
            _scene.Events);
        Assert.Equal("a model", _scene.Page.DataContext);
        Assert.True(home.IsDestroyed && home.IsNavigationCanceled);
        Assert.False(_scene.Page.IsNavigationCanceled);
        Assert.Equal(1, _scene.Page.ForegroundCanvasGroup!.Alpha);
    }

    [Fact]
    public void AnOutsiderCanLeaveAPageThatIsStillComing()
    {
        _scene.Events.Clear();
        _scene.Page.GoTo(new TransitionKey("RanchPage"));
        _loop.StepUntilDone(_scene.GroupNavigator.NavigateAsync("AttachePage", null));
        _loop.Step(60);
        Assert.IsType<AttachePage>(_scene.Page);
        Assert.Single(_scene.PagePanel.Transform.Children);
        Assert.StartsWith("Loaded AttachePage", _scene.Events[^1], StringComparison.Ordinal);
    }

    [Fact]
    public void APageIsUsedAgainIfItMayBe()
    {
        var home = _scene.Page;
        home.Object.GetComponentInChildren<CommonView>()!.DataContext = "old";
        Go(new TransitionKey("HomePage"));
        Assert.Same(home, _scene.Page);
        Assert.Null(home.Object.GetComponentInChildren<CommonView>()!.DataContext);

        Go(new TransitionKey("AttachePage"));
        var attache = (AttachePage)_scene.Page;
        Go(new TransitionKey("RanchPage"));
        var ranch = _scene.Page;
        Assert.Equal((false, null), (attache.Object.ActiveInHierarchy, attache.DataContext));
        Go(new TransitionKey("RanchPage"));
        Assert.NotSame(ranch, _scene.Page);

        Go(new TransitionKey("AttachePage"));
        Assert.Same(attache, _scene.Page);
        Assert.Equal(["caching", "cached", "recycled"], attache.Calls);
        Assert.True(attache.Object.ActiveInHierarchy);
        Assert.Single(_scene.PagePanel.Transform.Children);
    }

    [Fact]
    public void APageThatCouldNotWaitIsMadeAnew()
    {
        Go(new TransitionKey("AttachePage"));
        var attache = (AttachePage)_scene.Page;
        Go(new TransitionKey("HomePage"));
        Go(new TransitionKey("AttachePage"));
        attache.Failure = new IOException();
        Go(new TransitionKey("HomePage"));
        Assert.True(attache.IsDestroyed);
        Assert.Same(attache.Failure, Assert.Single(_reports));
        _reports.Clear();

        Go(new TransitionKey("AttachePage"));
        Assert.NotSame(attache, Assert.IsType<AttachePage>(_scene.Page));
    }

    [Fact]
    public void APageWhoseWayWasBarredDoesNotCoverTheOldOne()
    {
        _scene.GroupNavigator.Error.Subscribe(static error => error.FailbackMethod = NavigationFailbackMethod.Back);
        var barred = _scene.GroupNavigator.PageDestroying.Subscribe((_, _) => Task.FromException(new IOException()));
        _scene.Page.GoTo(new TransitionKey("RanchPage"));
        _loop.StepUntilDone(_scene.GroupNavigator.Error.ToFirstTask());
        barred.Dispose();
        _loop.Step(60);
        Assert.IsType<HomePage>(_scene.Page);
        Assert.Single(_scene.PagePanel.Transform.Children);
    }

    [Fact]
    public void PagesOfOneGroupAreItsStates()
    {
        using var backKey = new Subject<Null?>();
        _scene.GroupNavigator.Add(PageGroupItem.Item("Farm", static () => new object(), model => new FarmNavigator(model, backKey)));
        Go(new TransitionKey("Farm"));
        var home = _scene.Page;
        _scene.Events.Clear();
        Go(new TransitionKey(2));
        Assert.Equal(
            ["Disposing HomePage", "NavigatingTo HomePage", "Destroying HomePage", "NavigatedFrom RanchPage", "DataContextChanged RanchPage", "Loaded RanchPage"],
            _scene.Events);
        Assert.True(home.IsNavigationCanceled);

        Go(new TransitionKey("AttachePage"));
        _loop.StepUntilDone(_scene.GroupNavigator.NavigateBackAsync());
        _loop.Step(60);
        Assert.IsType<RanchPage>(_scene.Page);
        backKey.OnNext();
        _loop.Step(60);
        Assert.Equal(("Farm", typeof(HomePage)), (_scene.GroupNavigator.CurrentGroupKey, _scene.Page.GetType()));
        backKey.OnNext();
        _loop.Step(60);
        Assert.Equal("HomePage", _scene.GroupNavigator.CurrentGroupKey);
        Assert.Single(_scene.PagePanel.Transform.Children);
    }

    [Fact]
    public void ViewsFindTheNavigatorButNoTokenWhereNobodyHasOne()
    {
        IComposite view = _scene.Page.Object.GetComponentInChildren<CommonView>()!;
        Assert.Same(_scene.GroupNavigator, view.GetNavigator());
        Assert.True(view.GetNavigationToken().IsCancellationRequested);
    }

    private void Go(TransitionKey key)
    {
        _scene.Page.GoTo(key);
        _loop.Step(60);
    }
}
