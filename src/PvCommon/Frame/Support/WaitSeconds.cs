using Quarn;

namespace PvCommon.Support.Quarn;

/// <summary>Waits for game time, which may stand still or run faster.</summary>
public sealed class WaitSeconds(float time, EngineObject? checkObject, CancellationToken ct = default) : GuardedWait(checkObject, ct)
{
    private readonly WaitForSeconds _wait = new(time);

    public WaitSeconds(float time, CancellationToken ct)
        : this(time, null, ct)
    {
    }

    protected override bool IsOver => !_wait.IsWaiting;
}
