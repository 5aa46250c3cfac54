using PvCommon.Times;

namespace PvCommon.Updatables;

/// <summary>Remembers the time of each update, so that a <see cref="SpecifiedTimekeeper"/> can repeat them.</summary>
public sealed class RecordableFramedTimekeeper<T>(T timekeeper) : FramedTimekeeper<T>(timekeeper)
    where T : ITimekeeper
{
    private readonly List<ElapsedTime> _frameTimes = [];

    public IReadOnlyList<ElapsedTime> FrameTimes => _frameTimes;

    public override void Update()
    {
        base.Update();
        _frameTimes.Add(Elapsed);
    }
}
