using Quarn;

namespace PvCommon.Timeline.Quarn;

/// <summary>Follows game time, which may stand still or run faster.</summary>
public sealed class GameTimeClock : UpdatableClock
{
    public override void Update() => CurrentTime = TimeSpan.FromSeconds(Time.GameTime);
}
