/*
 * Sums the speed-scaled steps measured by its base class, starting from zero.
 */
using PvCommon.Times;

namespace PvCommon.Updatables;

/// <summary>Stands still between its updates.</summary>
public class FramedTimekeeper<T>(T timekeeper) : UpdatableTimekeeperWrapper<T>(timekeeper)
    where T : ITimekeeper
{
    private ElapsedTime _elapsed;

    public override ElapsedTime Elapsed => _elapsed;

    public override void Update()
    {
        // Must come first, because it sets the DeltaTime added below.
        base.Update();
        _elapsed += DeltaTime.Value;
    }
}
