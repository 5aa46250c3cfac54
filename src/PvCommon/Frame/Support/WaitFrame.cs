/*
 * Waits for a number of frames, which GuardedWait checks through IsOver.
 */
using Quarn;

namespace PvCommon.Support.Quarn;

public sealed class WaitFrame(int frame, EngineObject? checkObject, CancellationToken ct = default) : GuardedWait(checkObject, ct)
{
    /// <summary>
    /// Counted from construction: made in frame 100 with 3, it is over from frame 103.
    /// </summary>
    private readonly int _end = Time.FrameCount + frame;

    public WaitFrame(int frame, CancellationToken ct)
        : this(frame, null, ct)
    {
    }

    protected override bool IsOver => Time.FrameCount >= _end;
}
