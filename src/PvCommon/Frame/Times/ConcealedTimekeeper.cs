namespace PvCommon.Times;

/// <summary>Shows nothing of a timekeeper but its time.</summary>
public sealed class ConcealedTimekeeper<T>(T timekeeper) : TimekeeperWrapper<T>(timekeeper)
    where T : ITimekeeper;
