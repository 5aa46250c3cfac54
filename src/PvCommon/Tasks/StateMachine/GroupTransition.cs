namespace TaskStateMachine;

/// <summary>A request to leave the machine for another group; without a key, for the group before.</summary>
public sealed class GroupTransition(string? key, object? vm)
{
    public string? Key { get; } = key;

    /// <summary>The model to start the next group with.</summary>
    public object? ViewModel { get; } = vm;
}
