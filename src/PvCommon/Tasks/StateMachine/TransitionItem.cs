/*
 * Pairs a trigger with the function that makes its key. Await completes with the item itself, so
 * that Transit can ask the winner for Result, which calls the function anew on each read.
 */
namespace TaskStateMachine;

public sealed class TransitionItem(Func<CancellationToken, Task> awaitTrigger, Func<TransitionKey?> getResult)
    : ITransitionItem
{
    public TransitionKey? Result => getResult();

    public async Task<ITransitionItem> Await(CancellationToken ct)
    {
        await awaitTrigger(ct);
        return this;
    }
}

/// <summary>An event that brings a value, from which its result is made.</summary>
public sealed class TransitionItem<TTemporary>(
    Func<CancellationToken, Task<TTemporary>> awaitTrigger, Func<TTemporary, TransitionKey?> getResult)
    : ITransitionItem
{
    /// <summary>
    /// Holds the default until Await has stored the trigger's value, so Result must be read after
    /// it.
    /// </summary>
    private TTemporary _value = default!;

    public TransitionKey? Result => getResult(_value);

    public async Task<ITransitionItem> Await(CancellationToken ct)
    {
        _value = await awaitTrigger(ct);
        return this;
    }
}
