using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;
using Transition = TaskStateMachine.Transition;

namespace PvCommon.Tests.Navigation;

/// <summary>Three groups of one page each, called like the page, that write down their events.</summary>
internal sealed class TestScene : CachedPageMainSceneBase
{
    public List<string> Events { get; } = [];

    public TestPage Page => (TestPage)GroupNavigator.CurrentPage!;

    public static TestScene Build()
    {
        World.Current.Resources.Add(TestPage.Template<HomePage>());
        World.Current.Resources.Add(TestPage.Template<RanchPage>());
        World.Current.Resources.Add(TestPage.Template<AttachePage>());
        var canvas = Canvas.Create("scene").Object;
        return canvas.AddComponent(new TestScene
        {
            PagePanel = new QuarnObject("pages", RectTransform.Fill(), canvas),
            PageCachePanel = new QuarnObject("cache", RectTransform.Fill(), canvas),
        });
    }

    protected override Task InitializeNavigator(PageGroupNavigator navigator)
    {
        navigator.Add(Group<HomePage>(), Group<RanchPage>(), Group<AttachePage>());
        Record(navigator.PageDisposing, "Disposing");
        Record(navigator.PageNavigatingTo, "NavigatingTo");
        Record(navigator.PageDestroying, "Destroying");
        Record(navigator.PageNavigatedFrom, "NavigatedFrom");
        Record(navigator.PageDataContextChanged, "DataContextChanged");
        Record(navigator.PageLoaded, "Loaded");
        return Task.CompletedTask;
    }

    private static PageGroupItem Group<TPage>()
        where TPage : TestPage =>
        PageGroupItem.Item(typeof(TPage).Name, static () => new object(), static model => new Navigator<TPage>(model));

    private void Record(SystemAsync.IAsyncEvent<NavigationEventArgs> source, string name) => source.Subscribe(async (_, e) =>
    {
        // Whoever raises an event waits for its handlers.
        await TaskHelper.DelayFrame(1);
        var groups = e.IsGroupNavigation ? $" {e.GroupKey.OldValue}>{e.GroupKey.NewValue}" : "";
        Events.Add($"{name} {e.Page?.GetType().Name ?? "none"}{groups}");
    });

    private sealed class Navigator<TPage>(object model) : GroupModelStateMachinePageNavigatorBase<object>(model)
        where TPage : TestPage
    {
        protected override void Initialize() => AddState(1, ct => RunAsync<TPage>(
            static page => [Transition.Item(page.AwaitNavigatedTo, static key => key)], ct));
    }
}
