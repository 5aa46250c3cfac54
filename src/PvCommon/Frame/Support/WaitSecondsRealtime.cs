using Quarn;

namespace PvCommon.Support.Quarn;

/// <summary>Waits for time that runs on whatever game time does.</summary>
public sealed class WaitSecondsRealtime(float time, EngineObject? checkObject, CancellationToken ct = default) : GuardedWait(checkObject, ct)
{
    private readonly WaitForSeconds _wait = new(time, isRealTime: true);

    public WaitSecondsRealtime(float time, CancellationToken ct)
        : this(time, null, ct)
    {
    }

    protected override bool IsOver => !_wait.IsWaiting;
}
