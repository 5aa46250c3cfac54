using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;

namespace PvCommon.Tests.Navigation;

/// <summary>A page that a developer opens without its main scene.</summary>
public sealed class LonePageTests
{
    private readonly FrameLoop _loop = Boot.Start();

    public LonePageTests() => _loop.World.Resources.Add(Template.For(MainSceneBase.TemplateName, static () => new QuarnObject("main").AddComponent<Scene>()));

    [Fact]
    public void TheProgramStartsAtThePagesGroupAndState()
    {
        var page = Open(typeof(Version));

        Assert.False(page.Exists());
        Assert.Equal(["second 2"], _loop.World.Find<Scene>()!.Visits);
        Assert.Equal(["main"], _loop.World.Roots.Select(static root => root.Name).Intersect(["main", "lone", "DebugNavigateObject"]));
        Assert.False(MainSceneBase.IsDebugNavigation);
    }

    [Fact]
    public void APageOfNoGroupIsReportedAndStartsNothing()
    {
        var log = new List<LogEntry>();
        Log.Received += log.Add;
        Open(typeof(Uri));
        Log.Received -= log.Add;

        Assert.Contains("ナビゲーターに登録されていないシーン", Assert.Single(log).Text, StringComparison.Ordinal);
        Assert.Empty(_loop.World.Find<Scene>()!.Visits);
        Assert.False(MainSceneBase.IsDebugNavigation);
    }

    private Page Open(Type viewModelType)
    {
        var page = new QuarnObject("lone").AddComponent(new Page(viewModelType));
        _loop.Step(10);
        return page;
    }

    private sealed class Page(Type viewModelType) : PageViewBase<Scene>
    {
        protected override Type ViewModelType => viewModelType;

        protected override int? PageStateId => 2;
    }

    private sealed class Scene : MainSceneBase
    {
        public List<string> Visits { get; } = [];

        protected override IPageFactory<PageViewBase> CreatePageFactory() => null!;

        protected override Task InitializeNavigator(PageGroupNavigator navigator)
        {
            navigator.Add(
                PageGroupItem.Item("first", static () => new object(), model => new Navigator(model, state => Visits.Add($"first {state}"))),
                PageGroupItem.Item("second", static () => new Version(), model => new Navigator(model, state => Visits.Add($"second {state}"))));
            return Task.CompletedTask;
        }
    }

    private sealed class Navigator(object model, Action<int> visit) : GroupModelStateMachinePageNavigatorBase<object>(model)
    {
        protected override void Initialize()
        {
            foreach (var state in (int[])[1, 2])
            {
                AddState(state, _ =>
                {
                    visit(state);
                    return new TaskCompletionSource<TaskStateMachine.TransitionKey?>().Task;
                });
            }
        }
    }
}
