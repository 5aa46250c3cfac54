using PvCommon.Tests.Frame;
using Quarn;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;

namespace PvCommon.Tests.Navigation;

public sealed class PageGroupNavigatorTests : IDisposable
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly UnhandledExceptions _reports = [];
    private readonly CancellationTokenSource _end = new();
    private readonly List<GroupRun> _runs = [];
    private readonly PageGroupNavigator _navigator;

    public PageGroupNavigatorTests()
    {
        _loop.Step();
        _navigator = [Group("A"), Group("B"), Group("Fleeting").SkipHistory(), Group("Title").WithoutHistory()];
        _navigator.Start(_end.Token);
    }

    private GroupRun Last => _runs[^1];

    public void Dispose() => _reports.Dispose();

    [Fact]
    public void GoingBackRestoresModelsAndStatesAndIsNotRemembered()
    {
        Go("B");
        Go("Fleeting");
        Go("A");
        Go(null);
        Assert.Equal(("B", _runs[1].Model), (Last.Key, Last.Model));
        Go(null);
        Assert.Equal(("A", _runs[0].Model), (Last.Key, Last.Model));
        Assert.Empty(_navigator.History);

        _loop.StepUntilDone(_navigator.NavigateAsync(null, _runs[1].Model));
        Assert.Equal("A", Last.Key);
        Assert.DoesNotContain(Last.Model, _runs.SkipLast(1).Select(static run => run.Model));
        Assert.Single(_runs, static run => run.IsRunning);
    }

    [Fact]
    public void AGroupWithoutHistoryRemembersOnlyWhereItWasEnteredFrom()
    {
        Go("B");
        Go("A");
        Go("Title");
        Assert.Equal(["A"], _navigator.History.Select(static group => group.Key));
    }

    [Theory]
    [InlineData(NavigationFailbackMethod.ReloadPage, "Fleeting")]
    [InlineData(NavigationFailbackMethod.Back, "B")]
    [InlineData(NavigationFailbackMethod.Reset, "A")]
    [InlineData(NavigationFailbackMethod.NavigateTo, "Title")]
    public void WhoeverHearsOfAFailureChoosesWhatFollows(NavigationFailbackMethod method, string expected)
    {
        var errors = new List<NavigationErrorArg>();
        _navigator.Error.Subscribe(error =>
        {
            errors.Add(error);
            (error.FailbackMethod, error.FailbackNavigateKey) = (method, "Title");
        });
        Go("B");
        Go("Fleeting");
        Last.Fail();
        _loop.Step(5);

        Assert.Equal((expected, 4), (Last.Key, _runs.Count));
        Assert.Equal("Fleeting", Assert.IsType<IOException>(Assert.Single(errors).Exception).Message);
    }

    [Fact]
    public void AGroupThatKeepsFailingIsGivenUpUntilSomebodyAsksAgain()
    {
        var errors = new List<NavigationErrorArg>();
        _navigator.Error.Subscribe(errors.Add);
        for (var i = 0; i < 3; i++)
        {
            Last.Fail();
            _loop.Step(5);
        }

        Assert.Equal((3, 3), (_runs.Count, errors.Count));
        var report = Assert.IsType<NavigationUnrecoverableException>(Assert.Single(_reports).GetBaseException());
        Assert.Contains("'A'", report.Message, StringComparison.Ordinal);

        _loop.StepUntilDone(_navigator.NavigateAsync("B", null));
        Assert.Equal(("B", 3), (Last.Key, errors.Count));
    }

    [Fact]
    public void OfTwoNavigationsAtOnceTheLastOneWins()
    {
        var first = _navigator.NavigateAsync("B", null);
        var second = _navigator.NavigateAsync("Title", null);
        _loop.StepUntilDone(Task.WhenAll(first, second));
        _loop.Step(5);
        Assert.Equal("Title", Assert.Single(_runs, static run => run.IsRunning).Key);
    }

    [Fact]
    public void NothingFollowsTheEndOfTheProgram()
    {
        Exception? error = null;
        _navigator.Error.Subscribe(static _ => { }, exception => error = exception);
        _end.Cancel();
        _loop.Step(5);
        Assert.DoesNotContain(_runs, static run => run.IsRunning);
        Assert.Throws<OperationCanceledException>(() => _loop.StepUntilDone(_navigator.NavigateAsync("B", null)));
        Assert.Single(_runs);

        _navigator.Start(_end.Token);
        _loop.Step(5);
        Assert.Equal((2, false), (_runs.Count, Last.IsRunning));
        Assert.Null(error);
    }

    [Fact]
    public void AnUnknownGroupIsAnError()
    {
        var error = Assert.Throws<NavigationUnrecoverableException>(() => _loop.StepUntilDone(_navigator.NavigateAsync("Nowhere", null)));
        Assert.Equal("page group not found key:Nowhere", error.Message);
        Assert.Throws<InvalidOperationException>(() => _loop.StepUntilDone(new PageGroupNavigator().NavigateAsync("A", null)));
    }

    private PageGroupItem Group(string key) => PageGroupItem.Item(key, static () => new object(), model => new GroupRun(key, model, _runs));

    private void Go(string? key)
    {
        Last.GoTo(key);
        _loop.Step(5);
    }
}
