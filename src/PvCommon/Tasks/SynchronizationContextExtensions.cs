using System.Diagnostics.CodeAnalysis;

namespace SystemAsync;

/// <summary>
/// Moves work onto a context. The <c>IfNotCurrent</c> forms run it at once where the caller is already there, or where
/// there is no context.
/// </summary>
public static class SynchronizationContextExtensions
{
    public static bool IsCurrentOrNull([NotNullWhen(false)] this SynchronizationContext? sync) =>
        sync is null || sync == SynchronizationContext.Current;

    public static void PostIfNotCurrent(this SynchronizationContext? sync, Action action)
    {
        if (sync.IsCurrentOrNull())
        {
            action();
        }
        else
        {
            sync.Post(static work => ((Action)work!)(), action);
        }
    }

    public static void PostIfNotCurrent(this SynchronizationContext? sync, SendOrPostCallback action, object? state)
    {
        if (sync.IsCurrentOrNull())
        {
            action(state);
        }
        else
        {
            sync.Post(action, state);
        }
    }

    public static Task<TResult> PostIfNotCurrentAsync<TResult>(this SynchronizationContext? sync, Func<TResult> func) =>
        sync.PostIfNotCurrentAsync(static work => work(), func);

    public static Task<TResult> PostIfNotCurrentAsync<TState, TResult>(
        this SynchronizationContext? sync, Func<TState, TResult> func, TState state)
    {
        if (sync.IsCurrentOrNull())
        {
            return Task.FromResult(func(state));
        }

        var posted = new StateTaskCompletionSource<(Func<TState, TResult> Func, TState State), TResult> { State = (func, state) };
        sync.Post(
            static source =>
            {
                var posted = (StateTaskCompletionSource<(Func<TState, TResult> Func, TState State), TResult>)source!;
                try
                {
                    posted.SetResult(posted.State.Func(posted.State.State));
                }
                catch (Exception exception)
                {
                    posted.SetException(exception);
                }
            },
            posted);
        return posted.Task;
    }

    public static Task PostIfNotCurrentAsync<TState>(
        this SynchronizationContext? sync, Func<TState, Task> actionAsync, TState asyncState) =>
        sync.IsCurrentOrNull() ? actionAsync(asyncState) : sync.PostAsync(actionAsync, asyncState);

    public static Task<T> PostIfNotCurrentAsync<T>(this SynchronizationContext? sync, Func<Task<T>> actionAsync) =>
        sync.IsCurrentOrNull() ? actionAsync() : sync.PostAsync(actionAsync);

    public static Task<TResult> PostIfNotCurrentAsync<TState, TResult>(
        this SynchronizationContext? sync, Func<TState, Task<TResult>> actionAsync, TState asyncState) =>
        sync.IsCurrentOrNull() ? actionAsync(asyncState) : sync.PostAsync(actionAsync, asyncState);

    /// <summary>Runs the work later, even on the current context. A cancelled work's task ends faulted, not cancelled.</summary>
    public static Task PostAsync<TState>(
        this SynchronizationContext sync, Func<TState, Task> actionAsync, TState asyncState)
    {
        var posted = new StateTaskCompletionSource<(Func<TState, Task> Action, TState State), object?> { State = (actionAsync, asyncState) };
        sync.Post(
            static async source =>
            {
                var posted = (StateTaskCompletionSource<(Func<TState, Task> Action, TState State), object?>)source!;
                try
                {
                    await posted.State.Action(posted.State.State);
                    posted.SetResult(null);
                }
                catch (Exception exception)
                {
                    posted.SetException(exception);
                }
            },
            posted);
        return posted.Task;
    }

    /// <inheritdoc cref="PostAsync{TState}(SynchronizationContext, Func{TState, Task}, TState)"/>
    public static Task<TResult> PostAsync<TResult>(this SynchronizationContext sync, Func<Task<TResult>> actionAsync) =>
        sync.PostAsync(static work => work(), actionAsync);

    /// <inheritdoc cref="PostAsync{TState}(SynchronizationContext, Func{TState, Task}, TState)"/>
    public static Task<TResult> PostAsync<TState, TResult>(
        this SynchronizationContext sync, Func<TState, Task<TResult>> actionAsync, TState asyncState)
    {
        var posted = new StateTaskCompletionSource<(Func<TState, Task<TResult>> Action, TState State), TResult> { State = (actionAsync, asyncState) };
        sync.Post(
            static async source =>
            {
                var posted = (StateTaskCompletionSource<(Func<TState, Task<TResult>> Action, TState State), TResult>)source!;
                try
                {
                    posted.SetResult(await posted.State.Action(posted.State.State));
                }
                catch (Exception exception)
                {
                    posted.SetException(exception);
                }
            },
            posted);
        return posted.Task;
    }
}
