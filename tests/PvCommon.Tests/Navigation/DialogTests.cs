using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using PvCommon.Tests.Frame;
using PvCommon.UI.Frames;
using Quarn;
using SystemAsync;
using TaskNavigation.Navigatables.Dialogs;

namespace PvCommon.Tests.Navigation;

public sealed class DialogTests : IDisposable
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly HeadlessPlayer _player;
    private readonly UnhandledExceptions _reports = [];
    private readonly Subject<Null?> _backKey = new();
    private readonly CancellationTokenSource _page = new();
    private readonly QuarnObject _lower;
    private readonly QuarnObject _upper;
    private readonly DialogManager _manager;
    private readonly DialogGroup _group;
    private readonly List<string> _events = [];

    public DialogTests()
    {
        _player = new HeadlessPlayer(_loop);
        _loop.Step();
        World.Current.Resources.Add(DialogFrame.CreateTemplate(static _ => new CountDialog()));
        World.Current.Resources.Add(DialogFrame.CreateTemplate(static frame => new CommonDialog(frame, static () => new ButtonView())));
        var canvas = Canvas.Create("scene").Object;
        _lower = new QuarnObject("lower", RectTransform.Fill(), canvas);
        _upper = new QuarnObject("upper", RectTransform.Fill(), canvas);
        _manager = new DialogManager(_backKey);
        _group = _manager.Create(_upper, _lower, _page.Token, 1);
        _group.DialogShowing.Subscribe(_ => _events.Add("showing"));
        _group.DialogDataContextChanging.Subscribe(_ => _events.Add("changing"));
        _group.DialogLoaded.Subscribe(_ => _events.Add("loaded"));
        _group.DialogClosing.Subscribe(_ => _events.Add("closing"));
        _group.DialogClosed.Subscribe(_ => _events.Add("closed"));
    }

    private CountDialog Front => (CountDialog)_manager.CurrentDialog!;

    public void Dispose()
    {
        DialogGroup.ReplacesMissingTemplates = false;
        _reports.Dispose();
        Assert.Empty(_reports);
    }

    [Fact]
    public void ADialogAnswersWithItsResultOnce()
    {
        // As the game does it, from within a frame.
        var answer = SynchronizationContext.Current!.PostAsync(() => _group.ShowAsync<int>(new CountDialogModel()));
        _loop.Step(40);
        var dialog = Front;
        dialog.Closed.Subscribe(_ => _events.Add("end"));
        dialog.Answer(5);
        dialog.Answer(6);
        Assert.Equal((null, true), (_manager.CurrentDialog, _manager.IsShowing));
        _loop.Step(20);

        Assert.Equal(5, answer.Result);
        Assert.Equal(["showing", "changing", "loaded", "closing", "end", "closed"], _events);
        Assert.True(dialog.Object.IsDestroyed && dialog.IsNavigationCanceled);
        Assert.False(_manager.IsShowing);
    }

    [Fact]
    public void ThePageStaysDarkBetweenTwoDialogs()
    {
        _lower.AddChild("Shade", RectTransform.Fill(), new WindowShade(_lower, _upper));
        var answers = SynchronizationContext.Current!.PostAsync(async () =>
        {
            await _group.ShowAsync<int>(new CountDialogModel());
            return await _group.ShowAsync<int>(new CountDialogModel());
        });
        _loop.Step(40);
        var dark = GetLight();
        Front.Answer(1);
        for (var i = 0; i < 40; i++)
        {
            _loop.Step();
            Assert.Equal(dark, GetLight(), 0.001f);
        }

        Front.Answer(2);
        _loop.Step(40);
        Assert.True(answers.IsCompleted);
        Assert.Equal(1, GetLight());
    }

    /// <summary>A scene comes at once, but takes half a second to darken the page.</summary>
    [Fact]
    public void ThePageStaysDarkWhenASceneFollowsADialog()
    {
        _lower.AddChild("Shade", RectTransform.Fill(), new WindowShade(_lower, _upper));
        var answer = SynchronizationContext.Current!.PostAsync(() => _group.ShowAsync<int>(new CountDialogModel()));
        _loop.Step(40);
        Front.Answer(1);
        while (!answer.IsCompleted)
        {
            _loop.Step();
        }

        var scene = _upper.AddChild("Scene", RectTransform.Fill(), new Image());
        scene.Object.AddComponent(new CanvasGroup());
        scene.CrossFadeAlpha(0, 0);
        scene.CrossFadeAlpha(0.6f, 0.5f);
        for (var i = 0; i < 60; i++)
        {
            _loop.Step();
            Assert.Equal(0.3f, GetLight(), 0.001f);
        }
    }

    [Theory]
    [InlineData(CommonDialogMode.OkCancel, "はい", true)]
    [InlineData(CommonDialogMode.OkCancel, "いいえ", false)]
    [InlineData(CommonDialogMode.Ok, "閉じる", false)]
    public void OnlyThePositiveButtonMeansYes(CommonDialogMode mode, string button, bool expected)
    {
        var answer = _group.ShowAsync("Question", "Really?", mode);
        _loop.Step(40);
        string[] buttons = mode == CommonDialogMode.Ok ? ["閉じる"] : ["いいえ", "はい"];
        Assert.Equal(["Question", "Really?", .. buttons], _player.Texts);
        _player.Click(button);
        _loop.Step(20);
        Assert.Equal(expected, answer.Result);
    }

    [Fact]
    public void TheBackKeyClosesOneDialogInFrontWhenItMay()
    {
        var errors = _manager.Create(_upper, _upper, CancellationToken.None, 10);
        var page = _group.ShowAsync<int>(new CountDialogModel());
        var error = errors.ShowAsync<int>(new CountDialogModel(), DialogCreationOptions.PageModalWithCanNotClose);
        var late = _group.ShowAsync<int>(new CountDialogModel());
        _loop.Step(40);
        _backKey.OnNext();
        _loop.Step(20);
        Assert.False(error.IsCompleted || late.IsCompleted);

        Front.Answer(1);
        _backKey.OnNext();
        _backKey.OnNext();
        _loop.Step(20);
        Assert.Equal((1, 0, false), (error.Result, late.Result, page.IsCompleted));
    }

    [Fact]
    public void ADialogThatStillLoadsCannotBeAnsweredByTheBackKey()
    {
        var preparation = new TaskCompletionSource();
        var answer = _group.ShowAsync<int>(new CountDialogModel { Preparation = preparation.Task });
        _loop.Step(40);
        _backKey.OnNext();
        Assert.DoesNotContain("closing", _events);
        preparation.SetResult();
        _loop.Step(40);
        _backKey.OnNext();
        _loop.Step(20);
        Assert.True(answer.IsCompletedSuccessfully);
    }

    [Fact]
    public void LeavingThePageClosesItsDialogsAtOnce()
    {
        var answers = new[] { _group.ShowAsync<int>(new CountDialogModel()), _group.ShowAsync<int>(new CountDialogModel(), default, 0) };
        _loop.Step(40);
        _page.Cancel();
        Assert.False(_manager.IsShowing);
        _loop.Step();
        Assert.All(answers, static answer => Assert.True(answer.IsCanceled));
        Assert.Empty(_lower.Transform.Children);
        Assert.Empty(_manager.Groups);
    }

    [Fact]
    public void WhoeverWaitsForADialogLearnsOfItsFailure()
    {
        var model = new CountDialogModel { Preparation = Task.FromException(new IOException()) };
        var (answer, early) = (_group.ShowAsync<int>(model), _group.ShowAsync<int>(model, default, 0));
        _loop.Step(40);
        Assert.IsType<IOException>(answer.Exception?.InnerException);
        Assert.IsType<IOException>(early.Exception?.InnerException);
        Assert.Empty(_lower.Transform.Children);

        var destroyed = _group.ShowAsync<int>(new CountDialogModel());
        _loop.Step(40);
        Front.Object.Destroy();
        _loop.Step();
        Assert.True(destroyed.IsCanceled);

        using var listener = _group.DialogShowing.Subscribe(static e => e.Dialog.Object.AddComponent<ClipAnimation>().Add("ForegroundFadeIn", 0, static _ => { }));
        var unseen = _group.ShowAsync<int>(new CountDialogModel());
        _loop.Step(40);
        Assert.IsType<KeyNotFoundException>(unseen.Exception?.InnerException);
        Assert.False(_manager.IsShowing);
    }

    [Fact]
    public void AFailingListenerLeavesNoInvisibleDialogBehind()
    {
        using var listener = _group.DialogShowing.Subscribe(static _ => throw new IOException());
        Assert.IsType<IOException>(_group.ShowAsync(new CountDialogModel()).Exception?.InnerException);
        Assert.Empty(_lower.Transform.Children);
    }

    [Fact]
    public void DialogsThatPileUpAreLogged()
    {
        var log = new List<string>();
        Log.Received += Write;
        for (var i = 0; i < 4; i++)
        {
            _group.ShowAsync(new CountDialogModel());
        }

        Log.Received -= Write;
        Assert.Equal([$"{typeof(CountDialog)}が同時に3個作られています!", $"{typeof(CountDialog)}が同時に4個作られています!"], log);

        // Other tests log at the same time.
        void Write(LogEntry entry) => log.AddRange(entry.Text.Contains(nameof(CountDialog), StringComparison.Ordinal) ? [entry.Text] : []);
    }

    [Fact]
    public void AnEasingTokenClosesLikeAPlayer()
    {
        var answer = _group.ShowAsync<int>(new CountDialogModel(), default, new CancellationToken(true));
        _loop.Step(40);
        Assert.True(answer.IsCompletedSuccessfully);
        Assert.False(_manager.IsShowing);
        Assert.DoesNotContain("loaded", _events);
    }

    [Theory]
    [InlineData(DialogCloseMode.Easing, TaskStatus.RanToCompletion)]
    [InlineData(DialogCloseMode.Immediate, TaskStatus.Canceled)]
    public void ABundledTokenClosesAsItsKeySays(DialogCloseMode mode, TaskStatus end)
    {
        using var source = new CancellationTokenSource();
        var answer = _group.ShowAsync<int>(new CountDialogModel(), new CancellationTokenBundle<DialogCloseMode>([(mode, source.Token)]));
        _loop.Step(40);
        source.Cancel();
        _loop.Step(20);
        Assert.Equal(end, answer.Status);
    }

    [Fact]
    public void AnImpatientCallerGoesOnWhileTheDialogFades()
    {
        var model = new CountDialogModel();
        var heard = 0;
        var early = _group.ShowAsync<int>(model, default, 0);
        _loop.Step(40);
        _group.DialogClosing.Subscribe(_ => heard++);
        Front.Answer(7);
        _loop.Step();
        Assert.True(early.IsCompleted && _manager.IsShowing);
        Assert.Equal(7, early.Result);
        _loop.Step(20);

        var called = _group.ShowDialogAsync<int>(model, () => heard += 10, answer => heard += answer, default);
        _loop.Step(40);
        Front.AnswerAtOnce(100);
        _loop.Step();
        Assert.Equal((112, 100), (heard, called.Result));
    }

    [Fact]
    public void AModelWithoutADialogIsAnErrorForDevelopersOnly()
    {
        var model = new System.Text.StringBuilder("text");
        Assert.True(_group.ShowAsync(model).IsFaulted);

        DialogGroup.ReplacesMissingTemplates = true;
        var shown = _group.ShowAsync(model);
        _loop.Step(40);
        Assert.Equal(["StringBuilder", "text", "閉じる"], _player.Texts);
        _player.Press(Key.Enter);
        _loop.Step(20);
        Assert.True(shown.IsCompletedSuccessfully);
    }

    [Fact]
    public void BetweenPagesNothingIsShown()
    {
        DialogGroup? none = null;
        Task[] shows = [none.ShowAsync("text"), none.ShowAsync(this), none.ShowAsync<int>(this), none.ShowAsync<int>(this, default, 0)];
        Assert.All(shows, static show => Assert.Throws<TaskCanceledException>(() => show.GetAwaiter().GetResult()));
    }

    [Fact]
    public void ACachedDialogStartsAnew()
    {
        var manager = CreateCachedManager();
        var group = manager.Create(_upper, _lower, CancellationToken.None, 1);
        var first = group.ShowAsync<int>(new CountDialogModel());
        _loop.Step(40);
        var dialog = (CountDialog)manager.CurrentDialog!;
        dialog.Answer(3);
        _loop.Step(20);

        var second = group.ShowAsync<int>(new CountDialogModel());
        Assert.Same(dialog, manager.CurrentDialog);
        Assert.False(dialog.IsLoaded || dialog.IsClosed);
        _loop.Step(40);
        group.CloseAll();
        _loop.Step(20);
        Assert.Equal((3, 0), (first.Result, second.Result));
    }

    [Theory]
    [InlineData(4)]
    [InlineData(40)]
    public void ACachedDialogCanBeShownAgainAsSoonAsItHasAnswered(int framesBeforeTheAnswer)
    {
        var manager = CreateCachedManager();
        var group = manager.Create(_upper, _lower, CancellationToken.None, 1);
        var again = SynchronizationContext.Current!.PostAsync(ShowTwice);
        _loop.Step(framesBeforeTheAnswer);
        var dialog = (CountDialog)manager.CurrentDialog!;
        dialog.Answer(3);
        _loop.Step(80);
        Assert.Same(dialog, manager.CurrentDialog);
        Assert.Equal((true, false, false), (dialog.IsLoaded, dialog.IsClosed, again.IsCompleted));

        async Task<int> ShowTwice()
        {
            await group.ShowAsync<int>(new CountDialogModel());
            return await group.ShowAsync<int>(new CountDialogModel());
        }
    }

    private CachedDialogManager CreateCachedManager()
    {
        var cache = new QuarnObject("cache", RectTransform.Fill(), _lower.Parent);
        var templates = World.Current.Resources;
        return new CachedDialogManager(null, (name, _) => Task.FromResult(templates.Load<Template>("Dialogs/" + name)), cache.Transform);
    }

    private float GetLight() => _lower.Transform.Children.Concat(_upper.Transform.Children)
        .Select(static child => (Dark: child.Object.GetComponent<Image>()!, Group: child.Object.GetComponent<CanvasGroup>()!))
        .Aggregate(1f, static (light, shade) => light * (1 - shade.Dark.Color.A * shade.Dark.Tint.A * shade.Group.Alpha));
}
