using Quarn;

namespace PvCommon.Support.Quarn;

/// <summary>A routine's wait that also ends, in the same way, with a token or when its check object is destroyed.</summary>
public abstract class GuardedWait(EngineObject? checkObject, CancellationToken ct) : IWait
{
    public bool IsWaiting => !IsOver && !ct.IsCancellationRequested && (checkObject is null || checkObject.Exists());

    protected abstract bool IsOver { get; }
}
