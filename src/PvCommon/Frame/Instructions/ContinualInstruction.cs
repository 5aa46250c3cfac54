namespace PvCommon.Updatables;

/// <summary>Work that is handed the time of each update until it is disposed.</summary>
public abstract class ContinualInstruction : IUpdatable<UpdateTime>
{
    public bool IsDisposed { get; private set; }

    public abstract void Update(in UpdateTime time);

    public virtual void Dispose() => IsDisposed = true;
}
