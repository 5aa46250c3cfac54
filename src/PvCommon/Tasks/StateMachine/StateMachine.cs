using System.Collections;
using System.Reactive.Subjects;
using Quarn;
using SystemAsync;

namespace TaskStateMachine;

/// <summary>
/// Runs a flow of asynchronous states. Each state says with its <see cref="TransitionKey"/> what comes next; the states
/// to go back to stand on a stack.
/// </summary>
public sealed class StateMachine : IEnumerable
{
    private readonly Dictionary<int, TransitionFunc> _table = [];
    private readonly Subject<IReadOnlyList<int>> _stateChanged = new();
    private Stack<int> _stack = new();
    private int _currentState;

    public delegate Task<TransitionKey?> TransitionFunc(CancellationToken ct);

    /// <summary>The state to go on with after one has failed; without it, the failure ends the run.</summary>
    public int? StateAfterError { get; set; }

    /// <summary>Hears each failure of a state; nobody waits for the task.</summary>
    public Func<Exception, Task>? OnError { get; set; }

    /// <summary>The stack from the bottom, then the state that now runs: what a later run can start from again.</summary>
    public IObservable<IReadOnlyList<int>> StateChanged => _stateChanged;

    public int CurrentState
    {
        get => _currentState;
        private set
        {
            if (_currentState == value)
            {
                return;
            }

            _currentState = value;
            _stateChanged.OnNext([.. _stack.Reverse(), value]);
        }
    }

    /// <summary>Adds a state. The first one is where a run starts by default.</summary>
    public void Add(int state, TransitionFunc transition)
    {
        if (_table.Count == 0)
        {
            CurrentState = state;
        }

        _table.Add(state, transition);
    }

    public void Add(int state, Func<CancellationToken, Task<int>> transition) =>
        Add(state, async ct => new TransitionKey(await transition(ct)));

    public void Add(int state, Func<CancellationToken, Task> trigger, int nextState) =>
        Add(state, async ct =>
        {
            await trigger(ct);
            return new TransitionKey(nextState);
        });

    public void Add(int state, Func<Task> trigger, int nextState) => Add(state, _ => trigger(), nextState);

    public IEnumerator GetEnumerator() => _table.GetEnumerator();

    /// <summary>
    /// Runs the states on the context until one asks for another group. The result is null when the run ended in any
    /// other way: at the terminal state or a missing one, by going back from the first, or cancelled.
    /// </summary>
    public Task<GroupTransition?> RunAsync(
        CancellationToken ct, int? initialState, int terminalState, SynchronizationContext? context) =>
        RunAsync(ct, initialState ?? CurrentState, new Stack<int>(), terminalState, context);

    /// <summary>Goes on from a list that <see cref="StateChanged"/> gave.</summary>
    /// <inheritdoc cref="RunAsync(CancellationToken, int?, int, SynchronizationContext?)"/>
    public Task<GroupTransition?> RunAsync(
        CancellationToken ct, IEnumerable<int>? stackStates, int terminalState, SynchronizationContext? context)
    {
        var stack = new Stack<int>(stackStates ?? []);
        return RunAsync(ct, stack.TryPop(out var state) ? state : CurrentState, stack, terminalState, context);
    }

    private async Task<GroupTransition?> RunAsync(
        CancellationToken ct, int state, Stack<int> stack, int terminalState, SynchronizationContext? context)
    {
        _stack = stack;
        while (state != terminalState && _table.TryGetValue(state, out var transition))
        {
            CurrentState = state;
            var step = context.PostIfNotCurrentAsync(() => transition(ct))
                ?? Task.FromException<TransitionKey?>(new InvalidOperationException($"State {state} returned no task."));
            await ((Task)step.WaitAsync(ct)).NoThrow();

            if (ct.IsCancellationRequested && (!step.IsFaulted || step.IsCanceledRecursively()))
            {
                return null;
            }

            if (step.Exception is { } exception)
            {
                OnError?.Invoke(exception);
                if (StateAfterError is not { } stateAfterError)
                {
                    throw exception;
                }

                // An error state that keeps failing would otherwise never let the frame end.
                if (state == stateAfterError)
                {
                    await Pause();
                }

                state = stateAfterError;
                continue;
            }

            var key = step.Result;
            if (key?.NextGroup is { } group)
            {
                return group;
            }

            if (key?.NextState is { } nextState)
            {
                stack.Push(state);
                state = nextState;
            }
            else if (key is not null && !stack.TryPop(out state))
            {
                return null;
            }

            await Pause();
        }

        return null;
    }

    // A state that ends at once, over and over, still lets frames pass.
    private static Task Pause() => Task.Delay(TimeSpan.FromMilliseconds(1), Time.Provider);
}
