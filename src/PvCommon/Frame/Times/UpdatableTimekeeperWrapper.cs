/*
 * Updates the wrapped timekeeper first, where it can be updated, then scales the time gained since
 * the last reading. Disposing the wrapper also disposes what it wraps.
 */
using PvCommon.Times;

namespace PvCommon.Updatables;

/// <summary>Measures the steps between its updates, which may count for more or less than they took.</summary>
public abstract class UpdatableTimekeeperWrapper<T> : TimekeeperWrapper<T>, ISpeedVariableTimekeeper, IUpdatable
    where T : ITimekeeper
{
    private ElapsedTime _lastUpdateElapsed;

    /// <summary>
    /// Reading the time here makes the first step count from construction, not from zero.
    /// </summary>
    protected UpdatableTimekeeperWrapper(T timekeeper)
        : base(timekeeper) => _lastUpdateElapsed = timekeeper.Elapsed;

    public double SpeedRatio { get; set; } = 1;

    public ElapsedTime DeltaTime { get; private set; }

    public bool IsDisposed { get; private set; }

    public virtual void Update()
    {
        (Timekeeper as IUpdatable)?.Update();
        var now = Timekeeper.Elapsed;
        // A step of 16 ms at ratio 0.5 becomes 8 ms; fractions of a tick are dropped.
        DeltaTime = new ElapsedTime((long)((now - _lastUpdateElapsed).Ticks * SpeedRatio));
        _lastUpdateElapsed = now;
    }

    public virtual void Dispose()
    {
        if (!IsDisposed)
        {
            IsDisposed = true;
            (Timekeeper as IDisposable)?.Dispose();
        }
    }
}
