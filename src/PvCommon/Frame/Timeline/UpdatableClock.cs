namespace PvCommon.Timeline;

/// <summary>A clock that stands still between its updates.</summary>
public abstract class UpdatableClock : IClock, IUpdatable
{
    protected UpdatableClock() => Update();

    public TimeSpan CurrentTime { get; protected set; }

    public bool IsDisposed { get; private set; }

    public abstract void Update();

    public virtual void Dispose() => IsDisposed = true;
}
