using System.Collections;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using SystemAsync;
using TaskNavigation.Navigation;

namespace TaskNavigation.GroupNavigation;

/// <summary>
/// Runs one group of pages at a time. A group ends by naming the next one, or by going back to the one before; after a
/// failure, whoever listens to <see cref="Error"/> chooses.
/// </summary>
public sealed partial class PageGroupNavigator(string? startingGroupKey = null) : IEnumerable<PageGroupItem>, IDisposable
{
    /// <summary>A group that fails again and again as soon as it starts would otherwise do so for ever.</summary>
    private const int MostQuickFailures = 3;

    private static readonly TimeSpan QuickFailure = TimeSpan.FromSeconds(5);

    private readonly Dictionary<string, PageGroupItem> _table = [];
    private readonly Stack<PageGroupHistory> _history = new();
    private readonly Subject<IPageNavigatorBase> _navigatorCreated = new();
    private readonly Subject<Null?> _cancel = new();
    private readonly Subject<NavigationErrorArg> _error = new();
    private SynchronizationContext? _sync;
    private CancellationToken _cancellationToken;
    private NavigationState? _current;
    private int _quickFailures;

    /// <summary>The group being left, until the next one shows its first page.</summary>
    private NavigationState? _previous;

    /// <summary>Where a navigation that was asked for leads, until that group runs.</summary>
    private string? _nextGroupKey;

    /// <summary>Without another choice, the group that was added first.</summary>
    public string? StartingGroupKey { get; private set; } = startingGroupKey;

    public string? CurrentGroupKey => _current?.Key;

    public object? CurrentPage => _current?.Navigator.CurrentPage;

    /// <summary>The groups to go back to, the last one first.</summary>
    public IEnumerable<IPageGroupHistory> History => _history;

    /// <summary>Signals before the new navigator runs.</summary>
    public IObservable<IPageNavigatorBase> PageNavigatorCreated => _navigatorCreated;

    /// <summary>Signals when a running group was stopped.</summary>
    public IObservable<Null?> Cancel => _cancel;

    public IObservable<NavigationErrorArg> Error => _error;

    public void Add(PageGroupItem item)
    {
        _table.Add(item.Key, item);
        StartingGroupKey ??= item.Key;
        item.Navigator = this;
    }

    public void Add(params PageGroupItem[] items) => Array.ForEach(items, Add);

    public PageGroupItem? FindItem(Type viewModelType) => _table.Values.FirstOrDefault(item => item.ViewModelType == viewModelType);

    public IEnumerator<PageGroupItem> GetEnumerator() => _table.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Where errors and cancellations are published.</summary>
    public SynchronizationContext? SetSynchronizationContext(SynchronizationContext? sync) => _sync = sync;

    /// <summary>Starts the first group. Cancelling stops whatever runs then, and nothing follows.</summary>
    public IPageNavigatorBase Start(CancellationToken ct) => Start(() => StartGroup(StartingGroupKey, null), ct);

    /// <summary>Starts with a group of choice, at one of its states.</summary>
    public IPageNavigatorBase Start(PageGroupItem item, int? stateId, CancellationToken ct) =>
        Start(() => StartGroup(item, stateId is { } state ? [state] : null, null, isBack: false), ct);

    /// <summary>Goes to a group, without a key back to the last one. Ends when that group runs, before it shows a page.</summary>
    public Task<IPageNavigatorBase> NavigateAsync(string? key, object? vm)
    {
        if (_current is null)
        {
            return Task.FromException<IPageNavigatorBase>(new InvalidOperationException(
                $"PageGroupNavigator is before the start. key:{key}\n{Environment.StackTrace}"));
        }

        _quickFailures = 0;
        return SwitchAsync(key, vm);
    }

    public Task NavigateBackAsync() => NavigateAsync(null, null);

    /// <summary>Nobody hears any more of new pages and of pages that were left. The groups run on.</summary>
    public void Dispose()
    {
        _pageNavigatedFrom.Dispose();
        _pageNavigatingTo.Dispose();
    }

    private IPageNavigatorBase Start(Func<IPageNavigatorBase> startGroup, CancellationToken ct)
    {
        _cancellationToken = ct;
        var navigator = startGroup();

        // Not before: a token that is cancelled already must find a group to stop.
        ct.Register(() => StopAsync().FireAndForget());
        return navigator;
    }

    private async Task StopAsync()
    {
        try
        {
            await _current!.Stop().NoThrowOnCancel();
        }
        catch (Exception exception)
        {
            _error.OnError(exception);
        }
    }

    private async Task<IPageNavigatorBase> SwitchAsync(string? key, object? vm)
    {
        NavigationState stopped;
        Exception? failure = null;
        do
        {
            stopped = _previous = _current!;
            _nextGroupKey = key;
            try
            {
                if ((await stopped.Stop().NoThrowOnCancel()).IsCanceled)
                {
                    _sync.PostIfNotCurrent(() => _cancel.OnNext(null));
                }
            }
            catch (Exception exception)
            {
                stopped.Settle();
                failure = Unwrap(exception);
                (key, vm) = (await ChooseNextAsync(stopped, failure), null);
            }

            _cancellationToken.ThrowIfCancellationRequested();
            if (_quickFailures >= MostQuickFailures)
            {
                throw new NavigationUnrecoverableException($"The page group '{stopped.Key}' keeps failing as soon as it starts.", failure);
            }
        }
        while (stopped != _current); // Someone else was faster, and only one group may run.

        return StartGroup(key, vm);
    }

    private async Task<string?> ChooseNextAsync(NavigationState failed, Exception exception)
    {
        if (exception is NavigationUnrecoverableException)
        {
            _cancellationToken.ThrowIfCancellationRequested();
            throw exception;
        }

        var choice = await HandleError(exception, failed.Key);
        return choice.FailbackMethod switch
        {
            NavigationFailbackMethod.Back => null,
            NavigationFailbackMethod.Reset => StartingGroupKey,
            NavigationFailbackMethod.NavigateTo => choice.FailbackNavigateKey,
            _ => failed.Key,
        };
    }

    private Task<NavigationErrorArg> HandleError(Exception exception, string? key)
    {
        var error = new NavigationErrorArg(exception, key);
        return _sync.PostIfNotCurrentAsync(() =>
        {
            _error.OnNext(error);
            return error;
        });
    }

    private IPageNavigatorBase StartGroup(string? key, object? vm)
    {
        var isBack = key is null;
        IReadOnlyList<int>? stateStack = null;
        if (isBack)
        {
            // A group that is gone back to has its own model, whatever came with the request.
            _history.TryPop(out var last);
            (key, vm, stateStack) = (last?.Key, last?.ViewModel, last?.StateStack);
        }

        key ??= StartingGroupKey;
        try
        {
            var item = _table[key ?? ""];
            if (item.HasNoHistory)
            {
                ClearHistory();
            }

            return StartGroup(item, stateStack, vm, isBack);
        }
        catch (Exception exception)
        {
            throw new NavigationUnrecoverableException("page group not found key:" + key, exception);
        }
    }

    private IPageNavigatorBase StartGroup(PageGroupItem item, IReadOnlyList<int>? stateStack, object? vm, bool isBack)
    {
        vm ??= item.CreateViewModel();
        var navigator = item.CreateNavigator(vm);
        _navigatorCreated.OnNext(navigator);
        Forward(navigator);
        _current = new NavigationState(item, navigator, vm, stateStack);
        _nextGroupKey = null;
        if (!isBack && _previous is { SkipsHistory: false } left && left.Key != item.Key)
        {
            _history.Push(left.ToHistory());
        }

        RunAsync(_current).FireAndForget();
        return navigator;
    }

    private async Task RunAsync(NavigationState state)
    {
        // A failure shows again when the next navigation stops this group.
        var run = state.Start();
        await ((Task)run).NoThrow();
        if (state.IsCanceled)
        {
            return;
        }

        var transition = run.IsCompletedSuccessfully ? run.Result : null;
        _quickFailures = run.IsCompletedSuccessfully || state.RunningTime > QuickFailure ? 0 : _quickFailures + 1;
        await SwitchAsync(transition?.Key, transition?.ViewModel);
    }

    private void ClearHistory()
    {
        foreach (var left in _history)
        {
            (left.ViewModel as IDisposable)?.Dispose();
        }

        _history.Clear();
    }

    /// <summary>A state machine wraps what has failed in it.</summary>
    private static Exception Unwrap(Exception exception) => exception is AggregateException ? exception.GetBaseException() : exception;
}
