/*
 * Keeps CurrentTime fixed between updates, so readers in between see the same time.
 */
using Quarn;

namespace PvCommon.Timeline;

public sealed class FrameSyncClock : UpdatableClock
{
    public override void Update() => CurrentTime = new TimeSpan(Time.Now.Ticks);
}
