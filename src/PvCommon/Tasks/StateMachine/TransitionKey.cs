namespace TaskStateMachine;

/// <summary>What comes after a state: another state, the one before, the same again, or another group.</summary>
public sealed class TransitionKey
{
    /// <summary>Runs the same state again.</summary>
    public static readonly TransitionKey? None = null;

    /// <summary>Leaves the machine and asks its runner to go back one group.</summary>
    public static readonly TransitionKey GroupBack = new(new GroupTransition(null, null));

    /// <summary>Goes back to the state before.</summary>
    public static readonly TransitionKey PageBack = new();

    public TransitionKey(int nextState) => NextState = nextState;

    public TransitionKey(string nextGroup)
        : this(nextGroup, null)
    {
    }

    public TransitionKey(string nextGroup, object? vm)
        : this(new GroupTransition(nextGroup, vm))
    {
    }

    public TransitionKey(GroupTransition nextGroup) => NextGroup = nextGroup;

    private TransitionKey()
    {
    }

    public int? NextState { get; }

    public GroupTransition? NextGroup { get; }

    public bool IsInternal => NextGroup is null;
}
