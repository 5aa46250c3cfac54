using PvCommon.Times;

namespace PvCommon.Updatables;

/// <summary>The time of an update, and how much has passed since the one before.</summary>
public struct UpdateTime(ElapsedTime now)
{
    public ElapsedTime CurrentTime { get; private set; } = now;

    public TimeSpan DeltaTime { get; private set; } = now.Value;

    /// <summary>Updates since the start.</summary>
    public long Count { get; private set; }

    public void Update(ElapsedTime now)
    {
        Count++;
        DeltaTime = now - CurrentTime;
        CurrentTime = now;
    }

    /// <summary>Moves on without counting the time in between for the next update.</summary>
    internal void SkipTo(ElapsedTime now) => CurrentTime = now;
}
