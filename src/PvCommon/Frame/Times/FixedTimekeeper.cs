/*
 * Derives its time from the number of updates alone, so equal counts give equal times.
 */
using PvCommon.Times;

namespace PvCommon.Updatables;

/// <summary>Advances by the same step with every update, however long that took.</summary>
public sealed class FixedTimekeeper(ElapsedTime deltaTime) : ITimekeeper, IUpdatable
{
    public ElapsedTime DeltaTime { get; } = deltaTime;

    public int FrameCount { get; private set; }

    public ElapsedTime Elapsed { get; private set; }

    public bool IsDisposed { get; private set; }

    public void Update()
    {
        if (!IsDisposed)
        {
            FrameCount++;
            // Three updates of 20 ms give 60 ms. Once disposed, the count and the time keep their
            // last values.
            Elapsed = new ElapsedTime(DeltaTime.Ticks * FrameCount);
        }
    }

    public void Dispose() => IsDisposed = true;
}
