using System.Collections;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using PvCommon;
using TaskNavigation.Navigatables;
using TaskStateMachine;

namespace TaskNavigation.Behaviours;

/// <summary>A page of a group.</summary>
public abstract class PageViewBase : NavigatableViewBase
{
    private readonly Subject<TransitionKey?> _navigatedTo = new();
    private TransitionKey? _transitionKey;

    /// <summary>Where the page itself wants to go.</summary>
    public IObservable<TransitionKey?> NavigatedTo => _navigatedTo;

    /// <summary>What the page still does, with its data context, before it counts as complete.</summary>
    protected virtual IEnumerator? LoadedIterator => null;

    /// <summary>The next wish of the page; the last one that came while nobody listened counts too.</summary>
    public Task<TransitionKey?> AwaitNavigatedTo(CancellationToken ct)
    {
        var key = _transitionKey;
        _transitionKey = TransitionKey.None;
        return key is null ? _navigatedTo.Where(static key => key is not null).ToFirstTask(ct) : Task.FromResult<TransitionKey?>(key);
    }

    internal Task LoadedAsync() => RunAsync(LoadedIterator);

    internal Task ChangeStateAsync(int? stateId) => RunAsync(ChangeStateIterator(stateId));

    /// <summary>What the page does when it is shown in another state of its group.</summary>
    protected virtual IEnumerator? ChangeStateIterator(int? stateId) => null;

    protected void NavigateTo(TransitionKey key)
    {
        if (_navigatedTo.HasObservers)
        {
            _navigatedTo.OnNext(key);
        }
        else
        {
            _transitionKey = key;
        }
    }

    private static Task RunAsync(IEnumerator? routine) => routine is null ? Task.CompletedTask : TaskHelper.StartCoroutine(routine);
}
