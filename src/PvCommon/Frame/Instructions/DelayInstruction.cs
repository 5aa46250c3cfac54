namespace PvCommon.Updatables;

/// <summary>Completes when its updates add up to the interval.</summary>
public sealed class DelayInstruction(TimeSpan interval) : AwaitableInstruction
{
    private TimeSpan _progress;

    public TimeSpan Interval => interval;

    public override void Update(in UpdateTime time)
    {
        base.Update(time);
        _progress += time.DeltaTime;
        if (_progress >= Interval)
        {
            Complete();
        }
    }
}
