namespace InGame;

/// <summary>How long a status lasts, and what else it needs to know.</summary>
public sealed class StatusParams(int[] values)
{
    public StatusParams(int turns)
        : this([turns])
    {
    }

    /// <summary>The turns first, then the parameters of the status.</summary>
    public int[] Values { get; } = values;

    public int Turns => SafeGetValue(0, 0);

    public int SafeGetValue(int index, int defaultValue) => Values.SafeGet(index, defaultValue);
}
