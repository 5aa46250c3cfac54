using System.Collections.Immutable;
using SystemAsync;

namespace TaskLibrary.Channels;

/// <summary>Actions that any thread may add and remove. A call that is under way keeps to the actions it began with.</summary>
public struct AsyncActionList<T> : IDisposable
{
    private ImmutableList<AsyncAction<T>>? _actions;

    public readonly bool HasAny => _actions is { IsEmpty: false };

    public void Add(AsyncAction<T> action) =>
        ImmutableInterlocked.Update(ref _actions, static (actions, action) => (actions ?? []).Add(action), action);

    /// <summary>Removes every entry of the action.</summary>
    public void Remove(AsyncAction<T> action) =>
        ImmutableInterlocked.Update(ref _actions, static (actions, action) => actions?.RemoveAll(x => x == action), action);

    public void Dispose() => _actions = null;

    /// <summary>Calls each action after the one before has ended; a failure ends the row.</summary>
    public readonly async Task InvokeSequentialAsync(T args, CancellationToken ct)
    {
        foreach (var action in _actions ?? [])
        {
            await action(args, ct);
        }
    }

    public readonly Task InvokeParallelAsync(T args, CancellationToken ct) =>
        Task.WhenAll((_actions ?? []).Select(action => action(args, ct)));
}
