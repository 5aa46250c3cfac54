using System.Collections;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using PvCommon;
using PvCommon.Support.Quarn;
using PvCommon.Timeline;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Behaviours;

namespace TaskNavigation.Navigatables;

/// <summary>A page or a dialog. It fades in when it has got its data context, and its work ends with the navigation that shows it.</summary>
public abstract class NavigatableViewBase : AsyncFrameworkElement
{
    private const int MostCopies = 2;
    private const int PauseAfterFadeOut = 200;

    private readonly Subject<Null?> _foregroundFadedIn = new();

    /// <summary>What fades; without another one, the group on this object.</summary>
    public CanvasGroup? ForegroundCanvasGroup
    {
        get => field ?? Object.GetComponent<CanvasGroup>();
        set;
    }

    /// <summary>
    /// Has the clips "ForegroundFadeIn", "ForegroundFadeOut" and "Active"; without another one, the animation on this object.
    /// </summary>
    public ClipAnimation? Animator
    {
        get => field ?? Object.GetComponent<ClipAnimation>();
        set;
    }

    /// <summary>Cancelled when the view is left.</summary>
    public CancellationToken NavigationToken { get; internal set; }

    public bool IsNavigationCanceled => NavigationToken.IsCancellationRequested;

    /// <summary>Whether the view begins invisible.</summary>
    public virtual bool HasFadeIn => true;

    protected virtual float FadeSeconds => 0.2f;

    protected virtual bool UseAnimatorFade => Animator is not null;

    protected virtual bool UseCanvasFade => ForegroundCanvasGroup is not null;

    protected MainSceneBase? MainSceneBase { get; private set; }

    protected bool IsLoadCompleted => MainSceneBase is not null;

    /// <summary>Signals when the view can fully be seen with its new data context.</summary>
    protected IObservable<Null?> ForegroundFadedIn => _foregroundFadedIn;

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        WarnOfManyCopies();
        if (HasFadeIn && UseCanvasFade)
        {
            ForegroundCanvasGroup!.Alpha = 0;
        }

        MainSceneBase = Object.World.Find<MainSceneBase>();
    }

    /// <summary>Prepares the view for its new data context, before it can be seen.</summary>
    protected virtual Task InitializeAsync(CancellationToken ct) => TaskHelper.StartCoroutine(InitializeIterator(ct));

    /// <inheritdoc cref="InitializeAsync"/>
    protected virtual IEnumerator InitializeIterator(CancellationToken ct)
    {
        yield break;
    }

    protected override async Task OnDataContextChangedAsync(CancellationToken ct)
    {
        await base.OnDataContextChangedAsync(ct);
        await InitializeAsync(NavigationToken);
        if (HasFadeIn)
        {
            FadeForegroundAsync(true).OnSuccess(() => _foregroundFadedIn.OnNext(null)).FireAndForget();
        }
        else
        {
            PlayAsync("Active").FireAndForget();
            _foregroundFadedIn.OnNext(null);
        }
    }

    protected async Task FadeForegroundAsync(bool fadeIn)
    {
        await PlayAsync(fadeIn ? "ForegroundFadeIn" : "ForegroundFadeOut");
        if (UseCanvasFade)
        {
            await ForegroundCanvasGroup.FadeAsync(fadeIn ? 1 : 0, FadeSeconds, new SineEase(EasingMode.EaseOut));
            if (!fadeIn)
            {
                await TaskHelper.Delay(PauseAfterFadeOut);
            }
        }
    }

    private protected async Task PlayAsync(string clip)
    {
        if (UseAnimatorFade)
        {
            await Animator!.PlayAsync(clip, NavigationToken);
            NavigationToken.ThrowIfCancellationRequested();
        }
    }

    /// <summary>Views that pile up are views that nobody destroys.</summary>
    private void WarnOfManyCopies()
    {
        var type = GetType();
        var count = Object.World.Roots.Sum(root =>
            root.GetComponentsInChildren<NavigatableViewBase>(includeInactive: true).Count(view => view.GetType() == type));
        if (count > MostCopies)
        {
            Log.Warning($"{type.FullName}が同時に{count}個作られています!");
        }
    }
}
