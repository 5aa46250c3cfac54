/*
 * Completes at the first update whose current time has reached the target, even if that had passed
 * beforehand.
 */
using PvCommon.Times;

namespace PvCommon.Updatables;

public sealed class UntilElapsedTimeInstruction(ElapsedTime targetTime) : AwaitableInstruction
{
    public ElapsedTime TargetTime => targetTime;

    public override void Update(in UpdateTime time)
    {
        base.Update(time);
        if (time.CurrentTime >= TargetTime)
        {
            Complete();
        }
    }
}
