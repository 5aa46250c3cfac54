/*
 * Runs one group of pages. RunAsync hands control to RunAsyncInternal of the derived class, and
 * pages are shown through NavigateAsync, which leaves the present page, cancels the former token
 * and has MainScene make the next page. CurrentPage, _lastCts and _lastNavigation carry the state
 * from one navigation to the next. When the run ends, by result or exception, the last page is
 * left and the navigator disposes itself, so it serves for a single run.
 */
using System.Reactive.Subjects;
using SystemAsync;
using TaskNavigation.Behaviours;
using TaskNavigation.GroupNavigation;
using TaskStateMachine;

namespace TaskNavigation.Navigation;

/// <summary>Shows the pages of a group one after another, and tells each page and the group's observers when the page is left.</summary>
public abstract class PageNavigatorBase : IPageNavigatorBase, IDisposable
{
    /// <summary>
    /// Going from page A to page B raises Disposing and NavigatingTo with A, Destroying with A and
    /// B's data context, then NavigatedFrom, DataContextChanged and Loaded with B. So NavigatingTo
    /// concerns the page that is left, and NavigatedFrom the new one.
    /// </summary>
    private readonly AsyncHandlerList<NavigationEventArgs> _navigatedFrom = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _dataContextChanged = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _loaded = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _disposing = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _navigatingTo = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _destroying = new();
    private readonly Subject<NavigationErrorArg> _error = new();
    private CancellationTokenSource? _lastCts;
    private Task? _lastNavigation;

    public virtual IReadOnlyList<int> StateStack { get; protected set; } = [];

    public PageViewBase? CurrentPage { get; private set; }

    object? IPageNavigatorBase.CurrentPage => CurrentPage;

    public IAsyncEvent<NavigationEventArgs> NavigatedFrom => _navigatedFrom;

    public IAsyncEvent<NavigationEventArgs> DataContextChanged => _dataContextChanged;

    public IAsyncEvent<NavigationEventArgs> Loaded => _loaded;

    public IAsyncEvent<NavigationEventArgs> Disposing => _disposing;

    public IAsyncEvent<NavigationEventArgs> NavigatingTo => _navigatingTo;

    public IAsyncEvent<NavigationEventArgs> Destroying => _destroying;

    public IObservable<NavigationErrorArg> Error => _error;

    /// <summary>Where pages come from; set before the navigator runs.</summary>
    protected internal MainSceneBase? MainScene { get; set; }

    protected internal SynchronizationContext? SynchronizationContext { get; set; }

    public async Task<GroupTransition?> RunAsync(IReadOnlyList<int>? stateStack, CancellationToken ct)
    {
        // Stays null if the run throws, and the last page is then left without a new group key.
        GroupTransition? next = null;
        try
        {
            return next = await RunAsyncInternal(stateStack, ct);
        }
        finally
        {
            try
            {
                if (CurrentPage is { } page)
                {
                    await DisposePageAsync(page, next?.Key);
                }
            }
            finally
            {
                // Stands in its own finally so that the token is cancelled even if leaving the
                // page fails.
                Dispose();
            }
        }
    }

    /// <summary>Shows a new page in place of the present one.</summary>
    public async Task<TPage> NavigateAsync<TPage>(object? dataContext, CancellationToken ct)
        where TPage : PageViewBase
    {
        if (CurrentPage is { } page)
        {
            // The key is null because the group stays the same. The page's token is still
            // uncancelled by this navigator while the page is being left.
            await DisposePageAsync(page, null);
        }

        // This token is also the former page's NavigationToken, so cancelling it ends that page's
        // work as well as a navigation still under way.
        _lastCts?.Cancel();
        _lastCts = ct.ToCancellationTokenSourceOneWay();
        // Receives the former task, so that it waits for an unfinished navigation before it asks
        // the main scene for a page.
        var navigation = NavigateAsync<TPage>(_lastNavigation, dataContext, _lastCts.Token);
        _lastNavigation = navigation;
        return await navigation;
    }

    public virtual void Dispose()
    {
        _navigatedFrom.Dispose();
        _loaded.Dispose();
        _disposing.Dispose();
        _navigatingTo.Dispose();
        _error.OnCompleted();
        _lastNavigation = null;
        _lastCts?.Cancel();
    }

    protected abstract Task<GroupTransition?> RunAsyncInternal(IReadOnlyList<int>? stateStack, CancellationToken ct);

    private async Task<TPage> NavigateAsync<TPage>(Task? lastNavigation, object? dataContext, CancellationToken ct)
        where TPage : PageViewBase
    {
        if (lastNavigation is { IsCompleted: false })
        {
            await lastNavigation;
        }

        if (MainScene is not { } mainScene)
        {
            throw new NavigationUnrecoverableException("main scene not found");
        }

        // With a context, the whole creation is posted to it; without one, it runs wherever the
        // caller is.
        return SynchronizationContext is { } context
            ? await context.PostAsync(() => CreatePageAsync<TPage>(mainScene, dataContext, ct))
            : await CreatePageAsync<TPage>(mainScene, dataContext, ct);
    }

    private async Task<TPage> CreatePageAsync<TPage>(MainSceneBase mainScene, object? dataContext, CancellationToken ct)
        where TPage : PageViewBase
    {
        // CurrentPage is read when the callback runs and is still the former page then, or null
        // for the first page of the group.
        var page = await mainScene.NavigateAsync<TPage>(
            () => _destroying.InvokeAsync(this, new NavigationEventArgs(CurrentPage, dataContext, null)));
        var e = new NavigationEventArgs(page, dataContext, null);
        await _navigatedFrom.InvokeAsync(this, e);
        await page.InitializedTask;
        ct.ThrowIfCancellationRequested();

        // Set before the data context, so that a page cancelled from here on is still left
        // properly by the next navigation or at the end of the run. If cancelled earlier,
        // CurrentPage remains the former page.
        CurrentPage = page;
        // Must precede the data context, because NavigatableViewBase passes this token to
        // InitializeAsync when the context changes.
        page.NavigationToken = ct;
        // Gets no token, so the change is not cut short by this navigation's cancellation; the
        // check after it stops the navigation instead.
        await page.SetDataContextAsync(dataContext, CancellationToken.None);
        ct.ThrowIfCancellationRequested();

        await _dataContextChanged.InvokeAsync(this, e);
        await page.LoadedAsync();
        ct.ThrowIfCancellationRequested();

        await _loaded.InvokeAsync(this, e);
        return page;
    }

    private async Task DisposePageAsync(PageViewBase page, string? newGroupKey)
    {
        // Takes the data context before the page is disposed, so both events below carry the same
        // one.
        var e = new NavigationEventArgs(page, page.DataContext, newGroupKey);
        await _disposing.InvokeAsync(this, e);
        try
        {
            (page as IDisposable)?.Dispose();
            if (page is IAsyncDisposable disposable)
            {
                await disposable.DisposeAsync();
            }
        }
        catch (Exception exception)
        {
            // A failure in the page's own disposal goes to Error and does not stop the navigation;
            // NavigatingTo is still raised.
            _error.OnNext(new NavigationErrorArg(exception, MainScene?.GroupNavigator.CurrentGroupKey));
        }

        await _navigatingTo.InvokeAsync(this, e);
    }
}
