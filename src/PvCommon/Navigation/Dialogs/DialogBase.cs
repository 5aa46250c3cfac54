using System.Collections;
using System.Reactive.Subjects;
using System.Runtime.ExceptionServices;
using GeneratedCommon.Tasks;
using PvCommon;
using PvCommon.Resource;
using PvCommon.Resource.Quarn;
using PvCommon.Support.Quarn;
using PvCommon.Timeline;
using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>
/// A dialog. It covers what lies behind it, loads its model, and stays until its own code, the back key or a token closes it.
/// It needs no service, so it can also tell of a failed start.
/// </summary>
public abstract class DialogBase : NavigatableViewBase
{
    private const float FadeInSeconds = 0.1f;
    private const float FadeOutSeconds = 0.08f;
    private const float HoldBackSeconds = 0.7f;

    private readonly Subject<Null?> _dataContextChanging = new();
    private readonly Subject<Null?> _loaded = new();
    private readonly Subject<Null?> _closing = new();
    private readonly Subject<Null?> _closed = new();
    private TaskCompletionSource _end = new();
    private ExceptionDispatchInfo? _failure;
    private CanvasGroup _background = null!;
    private QuarnObject? _formerSelection;
    private Selectable[] _heldBack = [];
    private bool _isClosing;

    /// <summary>The group that shows the dialog at present.</summary>
    public DialogGroup? Group { get; internal set; }

    public new string Name { get; private set; } = "";

    public string PrefabName { get; private set; } = "";

    /// <summary>Whether the back key closes the dialog.</summary>
    public bool CanCloseExternally
    {
        get => field && _heldBack.Length == 0;
        protected set;
    }

    public int AnimationPatternId { get; private set; }

    /// <summary>Where keys begin. Unless the dialog says it, its frame does.</summary>
    public Selectable? FirstSelected
    {
        get => field ?? FindFirst?.Invoke();
        set;
    }

    internal Func<Selectable?>? FindFirst { get; set; }

    /// <summary>The dialog can be seen and used.</summary>
    public IObservable<Null?> Loaded => _loaded;

    /// <summary>The dialog begins to close. Its result is final.</summary>
    public IObservable<Null?> Closing => _closing;

    public IObservable<Null?> Closed => _closed;

    public bool IsLoaded { get; private set; }

    public bool IsClosed { get; private set; }

    protected override float FadeSeconds => FadeInSeconds;

    internal IObservable<Null?> DataContextChanging => _dataContextChanging;

    /// <summary>Throws what kept the dialog from being shown, if anything did.</summary>
    public void ThrowIfException() => _failure?.Throw();

    /// <summary>Lets keys and gamepads begin anew, such as in a new list.</summary>
    internal void SelectFirst()
    {
        // A closing dialog empties its list, and must not take the selection back from the one below.
        if (IsLoaded && !_isClosing)
        {
            FirstSelected?.Select();
        }
    }

    /// <summary>Null when there is no such template.</summary>
    internal static async Task<DialogBase?> CreateAsync(QuarnObject parent, string prefabName, IResourceProvider provider) =>
        provider.LoadAsync<Template>(prefabName) is { } loading ? (await loading).Create<DialogBase>(parent) : null;

    internal void InitializeDialog(string prefabName, DialogCreationOptions options)
    {
        RectTransform.SizeDelta = default;
        Name = options.DialogName ?? prefabName;
        PrefabName = prefabName;
        CanCloseExternally = options.CanCloseExternally;
        AnimationPatternId = options.AnimationPatternId;
        Object.GetComponent<Animator>()?.SetParameter("PatternId", AnimationPatternId);
    }

    /// <summary>Ends when the dialog has closed, or fails with what kept it from being shown.</summary>
    internal async Task ShowAsync(object dataContext, CancellationToken ct)
    {
        NavigationToken = ct;
        _failure = null;
        _formerSelection = Object.World.Events.Selected;
        try
        {
            if (await LoadAsync(dataContext, ct))
            {
                await Task.WhenAny(_end.Task, ct.ToTask());
                ct.ThrowIfCancellationRequested();
            }
        }
        catch (Exception exception)
        {
            _failure = ExceptionDispatchInfo.Capture(exception);
            CloseImmediately();
            throw;
        }
    }

    /// <summary>Ends when the dialog has closed.</summary>
    internal Task CloseAsync()
    {
        Close();
        return IsClosed ? Task.CompletedTask : _end.Task.WaitAsync(NavigationToken);
    }

    /// <summary>Makes the dialog ready for its next use.</summary>
    internal virtual void OnReleasing()
    {
        _end = new TaskCompletionSource();
        _isClosing = false;
        IsLoaded = false;
        IsClosed = false;
        if (ForegroundCanvasGroup is { } foreground)
        {
            foreground.Alpha = 0;
        }
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        _background = Object.GetComponent<CanvasGroup>() ?? Object.AddComponent<CanvasGroup>();
        _background.BlocksPointer = true;
        _background.Alpha = 0;
    }

    /// <summary>
    /// Keeps the dialog from being answered for a moment after it has opened, by its buttons and by the back key. It is for dialogs
    /// that come unasked in a fight, because the keys that answer them also attack and dash.
    /// </summary>
    protected void HoldBack(params Selectable[] buttons)
    {
        _heldBack = buttons;
        SetAnswerable(false);
    }

    /// <summary>Closes the dialog; a second call does nothing.</summary>
    protected void Close()
    {
        if (_isClosing || IsClosed)
        {
            return;
        }

        _background.Interactable = false;
        StartClosing();
        if (!IsNavigationCanceled)
        {
            StartRoutine(UncoverPage());
            FadeOutAsync().FireAndForget();
        }
    }

    /// <summary>Closes the dialog without a fade.</summary>
    protected void CloseImmediately()
    {
        StartClosing();
        OnClosed();
    }

    /// <summary>False when something has closed the dialog meanwhile.</summary>
    private async Task<bool> LoadAsync(object dataContext, CancellationToken ct)
    {
        // A second click of the one that opened the dialog must not answer it.
        _background.Interactable = false;
        _background.BlocksPointer = true;
        var loading = await ShowLoadingAsync();

        // The window grows while the page darkens: players open some windows thousands of times.
        var darkened = FadeBackgroundAsync(true);
        _dataContextChanging.OnNext(null);
        var fadedIn = ForegroundFadedIn.ToFirstTask(ct);
        await SetDataContextAsync(dataContext, CancellationToken.None);
        HideLoadingAsync(loading).FireAndForget();
        if (!_isClosing)
        {
            await Task.WhenAny(_end.Task, Task.WhenAll(darkened, fadedIn));
        }

        if (_isClosing)
        {
            return false;
        }

        if (darkened.IsFaulted)
        {
            // A window that nobody can see must not stay in front and take every click.
            await darkened;
        }

        _background.Interactable = true;
        Object.World.Events.Selected = FirstSelected?.Object;
        IsLoaded = true;
        _loaded.OnNext(null);
        StartRoutine(ReleaseAnswers());
        return true;
    }

    private IEnumerator ReleaseAnswers()
    {
        if (_heldBack.Length > 0)
        {
            yield return new WaitForSeconds(HoldBackSeconds);
            SetAnswerable(true);
            _heldBack = [];
            Object.World.Events.Selected ??= FirstSelected?.Object;
        }
    }

    /// <summary>Without a fade: the dialog opens with its buttons dim.</summary>
    private void SetAnswerable(bool value)
    {
        foreach (var button in _heldBack)
        {
            button.Interactable = value;
            button.ResetGraphics();
        }
    }

    /// <summary>
    /// While the dialog still fades, the player's next press is already meant for the page. A dialog in between may wait for this one's answer.
    /// </summary>
    private IEnumerator UncoverPage()
    {
        yield return null;

        // It may be in use again already.
        _background.BlocksPointer = !_isClosing || Group?.ShownDialogs.Count > 1;
        if (!_background.BlocksPointer)
        {
            ReturnSelection();
        }
    }

    /// <summary>Keys go on where they were, unless another dialog has them now. If that control is gone, the dialog below says where.</summary>
    private void ReturnSelection()
    {
        var events = Object.World.Events;
        if (events.Selected is null || events.Selected.GetComponentInParent<DialogBase>() == this)
        {
            events.Selected = _formerSelection.Exists()
                ? _formerSelection
                : Group?.ShownDialogs.LastOrDefault(static dialog => !dialog._isClosing && !dialog.IsClosed)?.FirstSelected?.Object;
        }
    }

    private async Task FadeOutAsync()
    {
        // When the fade is cancelled, the dialog may be in use again already.
        var navigation = NavigationToken;
        try
        {
            await FadeBackgroundAsync(false);
        }
        finally
        {
            if (!navigation.IsCancellationRequested)
            {
                OnClosed();
            }
        }
    }

    private async Task FadeBackgroundAsync(bool fadeIn)
    {
        await PlayAsync(fadeIn ? "BackgroundFadeIn" : "BackgroundFadeOut");
        await _background.FadeAsync(
            fadeIn ? 1 : 0, fadeIn ? FadeInSeconds : FadeOutSeconds, NavigationToken, new SineEase(EasingMode.EaseOut));
    }

    private async Task<QuarnObject?> ShowLoadingAsync() =>
        Transform.Find("Container/Loading") is { } place
        && new QuarnResourcesResourceProvider().LoadAsync<Template>("Controls/DialogLoading") is { } template
            ? (await template).Create(place.Object)
            : null;

    private async Task HideLoadingAsync(QuarnObject? loading)
    {
        if (loading?.GetComponent<ClipAnimation>() is { } animation)
        {
            await animation.PlayAsync("Hide", NavigationToken);
        }

        if (loading.Exists())
        {
            loading.Destroy();
        }
    }

    private void StartClosing()
    {
        if (!_isClosing && !IsClosed)
        {
            _isClosing = true;
            _closing.OnNext(null);
        }
    }

    private void OnClosed()
    {
        if (IsClosed)
        {
            return;
        }

        IsClosed = true;
        ReturnSelection();
        try
        {
            _closed.OnNext(null);
        }
        finally
        {
            // Last, for the dialog is destroyed or used again inside this call.
            _end.SetResult();
        }
    }
}
