using System.Reactive.Disposables;
using GeneratedCommon.Tasks;
using PvCommon.Support.Quarn;
using PvCommon.UI.Frames;
using Quarn;
using SystemAsync;

namespace Pelvane.Gloamvale.Pages;

/// <summary>The cover that hides a change of page, and the busy mark above it.</summary>
public sealed class LoadingIndicator : ILoading
{
    private const float FadeSeconds = 0.15f;

    private readonly Veil _cover;
    private readonly Veil _busyMark;
    private readonly SynchronizationContext? _synchronizationContext;
    private QuarnObject? _dots;
    private int _loadingCount;

    public LoadingIndicator(QuarnObject parent, SynchronizationContext? synchronizationContext)
    {
        _cover = Veil.Create(parent, "Cover", Color.Black, FadeSeconds);
        _busyMark = Veil.Create(parent, "Busy", Color.Clear, FadeSeconds);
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
    public Task FadeAsync(bool fadeOut) => _cover.FadeAsync(fadeOut);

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
