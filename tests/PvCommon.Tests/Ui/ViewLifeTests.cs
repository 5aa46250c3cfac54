/*
 * Follows a view from creation to destruction: when it becomes ready, when it shows and lets go of
 * a data context, and where failures end up. TestView records the hooks and can delay or break
 * them, the models tell whether they are attached, and _reports collects exceptions that no caller
 * receives. Add leaves a view unready so that a test can act early; AddReady steps the loop once
 * and clears the record. Since nothing moves without a step, tests can look at the states in
 * between.
 */
using System.Reactive.Disposables;
using GeneratedCommon.Common;
using PvCommon.ComponentModel;
using PvCommon.Tests.Frame;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class ViewLifeTests : IDisposable
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly UnhandledExceptions _reports = [];
    private readonly Model _a = new(1, "a");
    private readonly Model _b = new(2, "b");

    public ViewLifeTests() => _loop.Step();

    public void Dispose() => _reports.Dispose();

    /// <summary>
    /// Both contexts are set while AwakeAsync still waits. The first is dropped without ever being
    /// attached, and DataContext stays null until the view is ready.
    /// </summary>
    [Fact]
    public void OnlyTheLastOfSeveralDataContextsIsShownOnceTheViewIsReady()
    {
        var awake = new TaskCompletionSource();
        var view = Add(new TestView { Waits = { ["AwakeAsync"] = awake.Task } });
        var changes = new List<object?>();
        view.DataContextChanged.Subscribe(changes.Add);
        view.DataContext = _a;
        view.DataContext = _b;
        _loop.Step();
        Assert.False(view.InitializedTask.IsCompleted);
        Assert.Null(view.DataContext);

        awake.SetResult();
        _loop.Step();

        Assert.True(view.InitializedTask.IsCompletedSuccessfully);
        // StartAsync stands before AwakeAsync because a hook is recorded when its wait ends, and
        // only AwakeAsync had to wait.
        Assert.Equal(
            ["AwakeInternal", "StartInternal", "StartAsync", "AwakeAsync", "OnInitialized", "SetData none>b"],
            view.Calls);
        Assert.Equal([_b], changes);
        Assert.Equal((0, 1), (_a.Attachments, _b.Attachments));
    }

    [Fact]
    public void ADataContextIsLetGoBeforeTheNextIsShown()
    {
        var view = AddReady();
        var subscription = new BooleanDisposable();
        view.DataContext = _a;
        // Setting the same context again does nothing: the record below has a single "SetData
        // none>a".
        view.DataContext = _a;
        view.DataContextDisposables.Add(subscription);
        var token = view.CancelOnUnsubscribed;

        view.DataContext = _b;

        Assert.Equal(["SetData none>a", "SetData a>b"], view.Calls);
        Assert.True(subscription.IsDisposed && token.IsCancellationRequested);
        // The property hands out a new token for the new context; the one taken earlier stays
        // cancelled.
        Assert.False(view.CancelOnUnsubscribed.IsCancellationRequested);
        Assert.Equal((false, true), (_a.IsAttached, _b.IsAttached));
        // The view no longer listens to the old model, so the count stays at the two SetData
        // calls.
        _a.Text = "changed";
        Assert.Equal(2, view.Calls.Count);
    }

    /// <summary>
    /// Both views listen to one model and the first throws on each change. The second still gets
    /// both changes, and so does the first, as a failure does not end its subscription. The model's
    /// setter throws nothing; the two failures go to the reports.
    /// </summary>
    [Fact]
    public void AViewThatFailsKeepsNoOtherFromShowingAChange()
    {
        _loop.Step();
        var views = new[] { AddReady(), AddReady() };
        Array.ForEach(views, view => view.DataContext = _a);
        Array.ForEach(views, view => view.Calls.Clear());
        views[0].Broken = "SourcePropertyChanged";

        _a.Text = "changed";
        _a.Text = "changed again";

        Assert.All(views, view => Assert.Equal(2, view.Calls.Count));
        Assert.Equal(2, _reports.Count);
    }

    /// <summary>
    /// On a ready view the setter itself throws. The old context has been let go by then and the
    /// new one is released again, so the view ends up with none.
    /// </summary>
    [Fact]
    public void ADataContextThatCannotBeShownIsNotHeld()
    {
        var view = AddReady();
        view.DataContext = _a;
        view.Broken = "SetData";
        Assert.Throws<InvalidOperationException>(() => view.DataContext = _b);
        Assert.Null(view.DataContext);
        Assert.False(_a.IsAttached || _b.IsAttached);

        view.Broken = null;
        view.DataContext = _b;
        view.DataContext = null;
        // Two attachments: the failed attempt counts as one, the successful one as the other.
        Assert.Equal((2, false), (_b.Attachments, _b.IsAttached));
    }

    /// <summary>
    /// The hook fails either at once or after three frames. OnInitialized is synchronous and never
    /// looks at Waits, so it has no late case.
    /// </summary>
    [Theory]
    [InlineData("AwakeAsync", false)]
    [InlineData("AwakeAsync", true)]
    [InlineData("StartAsync", false)]
    [InlineData("StartAsync", true)]
    [InlineData("OnInitialized", false)]
    public void WhoeverWaitsForAViewThatFailsToGetReadyLearnsOfIt(string hook, bool isLate)
    {
        var wait = isLate ? TaskHelper.DelayFrame(3) : Task.CompletedTask;
        var view = Add(new TestView { Broken = hook, Waits = { [hook] = wait } });
        var showing = view.SetDataContextAsync(_a, CancellationToken.None);

        var error = Assert.Throws<InvalidOperationException>(() => _loop.StepUntilDone(showing));
        Assert.Equal(hook, error.Message);
        Assert.False(_a.IsAttached);
        // The waiter gets the exception itself, while the single report wraps the same object.
        Assert.Single(_reports, report => report.InnerException == error);
    }

    /// <summary>
    /// The awaited task never ends, so only the destruction can release the waiter. That counts as
    /// cancellation, not as a failure: nothing is reported, and the model was never attached.
    /// </summary>
    [Fact]
    public void WhoeverWaitsForAViewThatIsDestroyedIsReleased()
    {
        var view = Add(new TestView { Waits = { ["AwakeAsync"] = new TaskCompletionSource().Task } });
        var showing = view.SetDataContextAsync(_a, CancellationToken.None);
        _loop.Step();
        view.Object.Destroy();
        Assert.Throws<TaskCanceledException>(() => _loop.StepUntilDone(showing));
        Assert.True(view.InitializedTask.IsCanceled);
        Assert.Empty(_reports);
        Assert.Equal(0, _a.Attachments);
    }

    [Theory]
    [InlineData("OnDestroyInternal")]
    [InlineData("OnDestroyAsync")]
    [InlineData("a subscription")]
    [InlineData("a token")]
    public void AFailureWhileAViewIsDestroyedKeepsNothingAlive(string failing)
    {
        var view = AddReady();
        view.DataContext = _a;
        // The last two cases name no hook, so here they break nothing; their failure comes from
        // the callbacks registered below.
        view.Broken = failing;
        if (failing == "a subscription")
        {
            view.Disposables.Add(() => throw new InvalidOperationException(failing));
        }
        else if (failing == "a token")
        {
            view.CancelOnDestroy.Register(() => throw new InvalidOperationException(failing));
        }

        var (own, ofContext, late) = (new BooleanDisposable(), new BooleanDisposable(), new BooleanDisposable());
        // Joins the collection after the failing subscription and has to be disposed all the same.
        view.Disposables.Add(own);
        view.DataContextDisposables.Add(ofContext);

        view.Object.Destroy();
        // Whatever comes after the destruction is turned away: a late disposable is disposed at
        // once, and a new context is not attached.
        view.Disposables.Add(late);
        view.DataContext = _b;

        Assert.True(own.IsDisposed && ofContext.IsDisposed && late.IsDisposed);
        Assert.True(view.CancelOnDestroy.IsCancellationRequested && view.CancelOnUnsubscribed.IsCancellationRequested);
        Assert.Equal((1, false, 0), (_a.Attachments, _a.IsAttached, _b.Attachments));
        Assert.Single(_reports);
    }

    /// <summary>
    /// Unlike the asynchronous hooks and OnInitialized, this one does not keep the view from
    /// getting ready. Its exception is reported as it is, without a wrapper.
    /// </summary>
    [Fact]
    public void ASynchronousHookThatFailsStopsNoOther()
    {
        var view = Add(new TestView { Broken = "AwakeInternal" });
        _loop.Step();
        Assert.True(view.InitializedTask.IsCompletedSuccessfully);
        Assert.Equal("AwakeInternal", Assert.Single(_reports).Message);
    }

    /// <summary>
    /// The order is: the model prepares itself, DataContext is set, the handlers of
    /// DataContextChangedAsync finish, and then OnDataContextChangedAsync runs. The two open tasks
    /// hold the view at the first and third stage.
    /// </summary>
    [Fact]
    public void AViewIsShownFullyOnlyAfterItsModelAndItsHandlersAreReady()
    {
        var view = AddReady();
        var (model, handling) = (new SlowModel(), new TaskCompletionSource());
        view.DataContextChangedAsync.Subscribe((_, _) => handling.Task);
        var showing = view.SetDataContextAsync(model, CancellationToken.None);
        Assert.Null(view.DataContext);

        model.Preparation.SetResult();
        // There is no step in between, so the context has to be set within SetResult.
        Assert.Same(model, view.DataContext);
        Assert.DoesNotContain("OnDataContextChangedAsync", view.Calls);
        handling.SetResult();
        _loop.StepUntilDone(showing);

        var first = view.DataContextToken;
        // Showing the same model through this method runs the asynchronous hook again with a new
        // token, whereas the plain setter ignores an equal context.
        _loop.StepUntilDone(view.SetDataContextAsync(model, CancellationToken.None));
        Assert.True(first.IsCancellationRequested);
        Assert.False(view.DataContextToken.IsCancellationRequested);
        view.DataContext = null;
        Assert.True(view.DataContextToken.IsCancellationRequested);
    }

    /// <summary>
    /// RunElsewhere returns only when the change is made, so an empty record means that the change
    /// is queued for the next step. The thread number in the entry proves where it was handled.
    /// </summary>
    [Fact]
    public void ChangesFromOtherThreadsArriveOnTheMainThread()
    {
        var view = AddReady();
        view.DataContext = _a;
        view.Calls.Clear();
        RunElsewhere(() => _a.Text = "new");
        Assert.Empty(view.Calls);
        _loop.Step();
        Assert.Equal([$"SourcePropertyChanged Text@{Environment.CurrentManagedThreadId}"], view.Calls);
    }

    [Fact]
    public void AnotherThreadDestroysNothing()
    {
        var view = AddReady();
        using var trace = new StringWriter();
        using var listener = new System.Diagnostics.TextWriterTraceListener(trace);
        // The listeners belong to the whole process, so this one is taken out again before its
        // text is read. Others may write to it meanwhile, which Contains tolerates.
        System.Diagnostics.Trace.Listeners.Add(listener);
        RunElsewhere(() => AsyncFrameworkElement.Destroy(view.Object));
        _loop.Step();
        System.Diagnostics.Trace.Listeners.Remove(listener);
        listener.Flush();
        Assert.True(view.Exists());
        Assert.Contains(", view: QuarnObject\n", trace.ToString(), StringComparison.Ordinal);

        AsyncFrameworkElement.Destroy(view.Object);
        Assert.False(view.Exists());
    }

    private static void RunElsewhere(Action action)
    {
        var thread = new Thread(() => action());
        thread.Start();
        thread.Join();
    }

    /// <summary>
    /// The view is not ready when this returns, because the loop has not been stepped.
    /// </summary>
    private static TestView Add(TestView view) => new QuarnObject("view").AddComponent(view);

    private TestView AddReady()
    {
        var view = Add(new TestView());
        _loop.Step();
        // Drops the hooks of getting ready, so that tests see only what they cause themselves.
        view.Calls.Clear();
        return view;
    }

    private sealed class SlowModel : IAsyncInitializable
    {
        public TaskCompletionSource Preparation { get; } = new();

        public Task InitializeAsync(CancellationToken ct) => Preparation.Task;
    }
}
