namespace TaskStateMachine;

/// <summary>One of the events that a <see cref="Transition"/> waits for.</summary>
public interface ITransitionItem
{
    /// <summary>What the event leads to; asked only of the item that came first.</summary>
    TransitionKey? Result { get; }

    /// <summary>Waits for the event and gives back the item itself.</summary>
    Task<ITransitionItem> Await(CancellationToken ct);
}
