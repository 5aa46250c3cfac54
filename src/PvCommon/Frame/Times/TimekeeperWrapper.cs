/*
 * Forwards Elapsed to a wrapped, non-null timekeeper, unless a subclass overrides it.
 */
namespace PvCommon.Times;

public abstract class TimekeeperWrapper<T>(T timekeeper) : ITimekeeper
    where T : ITimekeeper
{
    public virtual ElapsedTime Elapsed => Timekeeper.Elapsed;

    protected T Timekeeper { get; } = timekeeper ?? throw new ArgumentNullException(nameof(timekeeper));
}
