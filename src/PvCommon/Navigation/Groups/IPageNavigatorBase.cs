using SystemAsync;
using TaskNavigation.GroupNavigation;
using TaskStateMachine;

namespace TaskNavigation.Navigation;

/// <summary>Runs the pages of one group, once. It waits for the handlers of its page events.</summary>
public interface IPageNavigatorBase
{
    /// <summary>The states passed, the present one last: what a later run can start from again.</summary>
    IReadOnlyList<int> StateStack { get; }

    object? CurrentPage { get; }

    IAsyncEvent<NavigationEventArgs> NavigatedFrom { get; }

    IAsyncEvent<NavigationEventArgs> DataContextChanged { get; }

    IAsyncEvent<NavigationEventArgs> Loaded { get; }

    IAsyncEvent<NavigationEventArgs> Disposing { get; }

    IAsyncEvent<NavigationEventArgs> NavigatingTo { get; }

    IAsyncEvent<NavigationEventArgs> Destroying { get; }

    /// <summary>Failures that don't stop the group.</summary>
    IObservable<NavigationErrorArg> Error { get; }

    /// <summary>The next group; null to go back to the one before.</summary>
    Task<GroupTransition?> RunAsync(IReadOnlyList<int>? stateStack, CancellationToken ct);
}
