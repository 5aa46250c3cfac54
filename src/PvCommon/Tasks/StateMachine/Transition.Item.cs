/*
 * Builds the items of a Transition from many shapes of trigger and follow-up, and reduces them to
 * two forms. A synchronous follow-up becomes the result function of a TransitionItem, which
 * Transit asks of the winner alone. An asynchronous one is joined with its trigger into a single
 * function for the first overload, so its item completes, and can win, only when both are done.
 * Overloads that take an int wrap it in a TransitionKey.
 */
using SystemAsync;

namespace TaskStateMachine;

/// <remarks>
/// A plain result function or action runs only when its item has won. An asynchronous one is part of the race: it runs as
/// soon as its own trigger completes, even if another item wins meanwhile.
/// </remarks>
public sealed partial class Transition
{
    /// <summary>
    /// The whole function is the event, and its key passes through unchanged; a null key makes the
    /// machine run the same state again. The lambda is there because one delegate type doesn't
    /// convert to another.
    /// </summary>
    public static ITransitionItem Item(StateMachine.TransitionFunc transition) =>
        new TransitionItem<TransitionKey?>(ct => transition(ct), key => key);

    public static ITransitionItem Item(Func<CancellationToken, Task> trigger, Func<TransitionKey?> getResult) =>
        new TransitionItem(trigger, getResult);

    public static ITransitionItem Item(Func<CancellationToken, Task> trigger, Func<int> getResult) =>
        new TransitionItem(trigger, () => new TransitionKey(getResult()));

    /// <summary>
    /// The key is fixed when the item is built, while the action waits until Transit reads Result.
    /// </summary>
    public static ITransitionItem Item(Func<CancellationToken, Task> trigger, Action action, TransitionKey? nextState) =>
        new TransitionItem(trigger, () =>
        {
            action();
            return nextState;
        });

    public static ITransitionItem Item(Func<CancellationToken, Task> trigger, Action action, int nextState) =>
        Item(trigger, action, new TransitionKey(nextState));

    public static ITransitionItem Item(Func<CancellationToken, Task> trigger, AsyncFunc<TransitionKey?> getResult) =>
        Item(async ct =>
        {
            await trigger(ct);
            // A trigger may end normally on cancellation, so the token is checked before the
            // follow-up starts. PageBack only fills the place of a key here: Transit throws if the
            // token was cancelled before the first item completed, and reads no key of a loser.
            return ct.IsCancellationRequested ? TransitionKey.PageBack : await getResult(ct);
        });

    public static ITransitionItem Item(Func<CancellationToken, Task> trigger, AsyncFunc<int> getResult) =>
        Item(trigger, async ct => new TransitionKey(await getResult(ct)));

    public static ITransitionItem Item(
        Func<CancellationToken, Task> trigger, AsyncAction action, TransitionKey? nextState) =>
        Item(async ct =>
        {
            await trigger(ct);
            if (!ct.IsCancellationRequested)
            {
                await action(ct);
            }

            // Returned even when the action was skipped, which Transit doesn't read for the same
            // reason as above.
            return nextState;
        });

    public static ITransitionItem Item(Func<CancellationToken, Task> trigger, AsyncAction action, int nextState) =>
        Item(trigger, action, new TransitionKey(nextState));

    public static ITransitionItem Item<TTemporary>(
        Func<CancellationToken, Task<TTemporary>> trigger, Func<TTemporary, TransitionKey?> getResult) =>
        new TransitionItem<TTemporary>(trigger, getResult);

    public static ITransitionItem Item<TTemporary>(
        Func<CancellationToken, Task<TTemporary>> trigger, Func<TTemporary, int> getResult) =>
        new TransitionItem<TTemporary>(trigger, value => new TransitionKey(getResult(value)));

    public static ITransitionItem Item<TTemporary>(
        Func<CancellationToken, Task<TTemporary>> trigger, Action<TTemporary> action, TransitionKey? nextState) =>
        new TransitionItem<TTemporary>(trigger, value =>
        {
            action(value);
            return nextState;
        });

    public static ITransitionItem Item<TTemporary>(
        Func<CancellationToken, Task<TTemporary>> trigger, Action<TTemporary> action, int nextState) =>
        Item(trigger, action, new TransitionKey(nextState));

    public static ITransitionItem Item<TTemporary>(
        Func<CancellationToken, Task<TTemporary>> trigger, AsyncFunc<TTemporary, TransitionKey?> getResult) =>
        Item(async ct =>
        {
            // The value stays in a local, as the follow-up runs within the same function; the
            // synchronous overloads leave it to the item to keep.
            var value = await trigger(ct);
            return ct.IsCancellationRequested ? TransitionKey.PageBack : await getResult(value, ct);
        });

    /// <summary>
    /// Goes through the overload above, so getResult isn't called after a cancellation here either.
    /// </summary>
    public static ITransitionItem Item<TTemporary>(
        Func<CancellationToken, Task<TTemporary>> trigger, AsyncFunc<TTemporary, int> getResult) =>
        Item(trigger, async (value, ct) => new TransitionKey(await getResult(value, ct)));

    public static ITransitionItem Item<TTemporary>(
        Func<CancellationToken, Task<TTemporary>> trigger, AsyncAction<TTemporary> action, TransitionKey? nextState) =>
        Item(async ct =>
        {
            var value = await trigger(ct);
            if (!ct.IsCancellationRequested)
            {
                await action(value, ct);
            }

            return nextState;
        });

    public static ITransitionItem Item<TTemporary>(
        Func<CancellationToken, Task<TTemporary>> trigger, AsyncAction<TTemporary> action, int nextState) =>
        Item(trigger, action, new TransitionKey(nextState));
}
