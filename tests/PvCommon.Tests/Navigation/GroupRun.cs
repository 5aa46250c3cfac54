using System.Reactive.Linq;
using GeneratedCommon.Tasks;
using SystemAsync;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;
using TaskStateMachine;

namespace PvCommon.Tests.Navigation;

/// <summary>One run of a group without pages, which ends when the test says so.</summary>
internal sealed class GroupRun(string key, object model, List<GroupRun> runs) : IPageNavigatorBase
{
    private readonly TaskCompletionSource<GroupTransition?> _end = new();

    public string Key => key;

    public object Model => model;

    public bool IsRunning { get; private set; }

    public IReadOnlyList<int> StateStack { get; private set; } = [1, 2];

    public object? CurrentPage => null;

    public IAsyncEvent<NavigationEventArgs> NavigatedFrom { get; } = new AsyncHandlerList<NavigationEventArgs>();

    public IAsyncEvent<NavigationEventArgs> DataContextChanged => NavigatedFrom;

    public IAsyncEvent<NavigationEventArgs> Loaded => NavigatedFrom;

    public IAsyncEvent<NavigationEventArgs> Disposing => NavigatedFrom;

    public IAsyncEvent<NavigationEventArgs> NavigatingTo => NavigatedFrom;

    public IAsyncEvent<NavigationEventArgs> Destroying => NavigatedFrom;

    public IObservable<NavigationErrorArg> Error => Observable.Never<NavigationErrorArg>();

    public async Task<GroupTransition?> RunAsync(IReadOnlyList<int>? stateStack, CancellationToken ct)
    {
        runs.Add(this);
        IsRunning = true;
        StateStack = stateStack ?? StateStack;
        using var registration = ct.Register(_end);
        try
        {
            return await _end.Task;
        }
        finally
        {
            // Pages take their time to leave.
            await TaskHelper.DelayFrame(1);
            IsRunning = false;
        }
    }

    public void GoTo(string? next) => _end.SetResult(new GroupTransition(next, null));

    public void Fail() => _end.SetException(new IOException(key));
}
