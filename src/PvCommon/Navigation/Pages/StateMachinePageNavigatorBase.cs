using SystemAsync;
using TaskNavigation.Behaviours;
using TaskStateMachine;

namespace TaskNavigation.Navigation;

/// <summary>A group whose pages are the states of a state machine. States that follow each other with the same page share it.</summary>
public abstract class StateMachinePageNavigatorBase : PageNavigatorBase
{
    /// <summary>The state in which the group ends.</summary>
    public const int Close = 0;

    private readonly StateMachine _sm = [];

    /// <summary>Adds the states.</summary>
    protected abstract void Initialize();

    /// <summary>Adds a state. The first one is where the group starts.</summary>
    protected void AddState(int stateId, StateMachine.TransitionFunc transition) => _sm.Add(stateId, transition);

    protected virtual IReadOnlyList<int>? GetInitialState(IReadOnlyList<int>? stateStack) => stateStack;

    /// <summary>What can end every page, beside the page's own events.</summary>
    protected virtual Transition? GetCommonTransition(object? dataContext, PageNavigatorBase pageNavigator) => null;

    protected Task<TransitionKey?> RunAsync<TPage>(object? dataContext, Func<TPage, Transition> transition, CancellationToken ct)
        where TPage : PageViewBase => RunAsync(dataContext, null, transition, ct);

    /// <summary>Shows a page until one of the events comes that its transition waits for.</summary>
    protected async Task<TransitionKey?> RunAsync<TPage>(
        object? dataContext, int? stateId, Func<TPage, Transition> transition, CancellationToken ct)
        where TPage : PageViewBase
    {
        var page = CurrentPage as TPage ?? await NavigateAsync<TPage>(dataContext, ct);
        await page.ChangeStateAsync(stateId);
        var own = transition(page);
        return GetCommonTransition(dataContext, this) is { } common
            ? await ct.ToCancellationTokenSourceOneWay().First(own.Transit, common.Transit)
            : await own.Transit(ct);
    }

    /// <summary>Shows a page until the function ends; without a key it leads back.</summary>
    protected Task<TransitionKey?> RunInPageAsync<TPage>(object? dataContext, StateMachine.TransitionFunc func, CancellationToken ct)
        where TPage : PageViewBase => RunAsync<TPage>(
            dataContext,
            _ => [Transition.Item(async token => await func(token) ?? TransitionKey.PageBack)],
            ct);

    /// <inheritdoc cref="RunAsync{TPage}(object?, int?, Func{TPage, Transition}, CancellationToken)"/>
    protected Task<TransitionKey?> RunInPageAsync<TPage>(object? dataContext, Func<TPage, Transition> transition, CancellationToken ct)
        where TPage : PageViewBase => RunAsync(dataContext, transition, ct);

    protected override Task<GroupTransition?> RunAsyncInternal(IReadOnlyList<int>? stateStack, CancellationToken ct)
    {
        _sm.StateChanged.Subscribe(states => StateStack = states);
        Initialize();
        return _sm.RunAsync(ct, GetInitialState(stateStack), Close, SynchronizationContext);
    }
}
