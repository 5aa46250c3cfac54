using System.Reactive.Disposables;
using GeneratedCommon.Tasks;
using PvCommon.Support.Quarn;
using SystemAsync;
using TaskNavigation.Behaviours;

namespace Pelvane.Gloamvale.Pages;

/// <summary>The cover that hides the start and each change of page, and the busy mark above it.</summary>
public sealed class LoadingIndicator : ILoading
{
    private readonly Veil _cover;
    private readonly Veil _busyMark;
    private readonly SynchronizationContext? _synchronizationContext;
    private QuarnObject? _dots;
    private int _loadingCount;

    public LoadingIndicator(QuarnObject parent, SynchronizationContext? synchronizationContext)
    {
        _cover = Veil.Create(parent, "Cover", Palette.Ink, isShown: true);
        _cover.Object.AddChild("Logo", RectTransform.At(Alignment.MiddleCenter, 336, 70, 0, 80), new Image
        {
            Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/logo"),
            Color = Color.White.WithAlpha(0.45f),
        });
        _busyMark = Veil.Create(parent, "Busy", Color.Clear, isShown: false);
        _synchronizationContext = synchronizationContext;
    }

    public bool IsLoading => _loadingCount > 0;

    public Task LoadingOn(AsyncAction starter, CancellationToken ct)
    {
        if (ct.IsCancellationRequested)
        {
            return Task.FromException(new TaskCanceledException());
        }

        var work = starter(ct);
        return work.IsCompleted ? work : HoldDuringAsync(work);
    }

    public void LoadingOn<T>(IObservable<T> start, IObservable<T> end, CancellationToken cancellationToken)
    {
        var marks = new CompositeDisposable();
        var subscriptions = new CompositeDisposable(
            start.Subscribe(_ => marks.Add(Hold())),
            end.Subscribe(_ =>
            {
                if (marks.FirstOrDefault() is { } mark)
                {
                    marks.Remove(mark);
                }
            }),
            marks);
        cancellationToken.Register(subscriptions.Dispose);
    }

    /// <summary>Shows the busy mark for one piece of work, until that disposes the result. Any thread may do either.</summary>
    public IDisposable Hold()
    {
        Loading(true);
        return Disposable.Create(() => Loading(false));
    }

    /// <summary>Covers the page, or uncovers it.</summary>
    public Task FadeAsync(bool fadeOut)
    {
        // The frame around a selected control is drawn in front of everything.
        var events = _cover.Object.World.Events;
        if (fadeOut && events.Selected?.GetComponentInParent<PageViewBase>() is not null)
        {
            events.Selected = null;
        }

        return _cover.FadeAsync(fadeOut);
    }

    private async Task HoldDuringAsync(Task work)
    {
        using var mark = Hold();
        await work;
    }

    private void Loading(bool isLoading) => _synchronizationContext.PostIfNotCurrent(() =>
    {
        _loadingCount += isLoading ? 1 : -1;
        if (IsLoading == _busyMark.IsShown || !_busyMark.Exists())
        {
            return;
        }

        _busyMark.FadeAsync(IsLoading).FireAndForget();
        if (IsLoading)
        {
            // New dots stay hidden for a moment, so that short waits don't flicker.
            _dots?.Destroy();
            _dots = DialogLoading.Template.Create(_busyMark.Object);
        }
    });
}
