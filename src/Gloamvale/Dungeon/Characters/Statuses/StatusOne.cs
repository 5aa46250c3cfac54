/*
 * Holds one status with its parameters and the turns it has run, and turns it into a flat array
 * and back. Expiry is only computed here; the owning Status counts the turns and removes what has
 * ended.
 */
namespace InGame;

/// <summary>A status that a character is in.</summary>
public sealed class StatusOne(StatusType statusType, StatusParams statusParams, int elapsedTurns = 0)
{
    public StatusType StatusType { get; } = statusType;

    public StatusParams StatusParams { get; } = statusParams;

    public int ElapsedTurns { get; private set; } = elapsedTurns;

    /// <summary>
    /// Of 5 turns, 3 elapsed leave 2; 7 elapsed give 0, not -2.
    /// </summary>
    public int RemainingTurns => Math.Max(0, StatusParams.Turns - ElapsedTurns);

    public bool IsExpired => RemainingTurns < 1;

    /// <summary>Reads what <see cref="ToInterruptionData"/> has written.</summary>
    public static StatusOne From(int[] data) => new((StatusType)data[0], new StatusParams(data[2..]), data[1]);

    public int[] ToInterruptionData() => [(int)StatusType, ElapsedTurns, .. StatusParams.Values];

    public void ElapseTurn() => ElapsedTurns++;

    public int SafeGetValue(int index, int defaultValue) => StatusParams.SafeGetValue(index, defaultValue);
}
