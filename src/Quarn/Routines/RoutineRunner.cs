using System.Collections;

namespace Quarn;

/// <summary>Steps all running routines once per frame, in the order in which they were started.</summary>
public sealed class RoutineRunner
{
    private readonly List<Routine> _routines = [];

    /// <summary>Starts a routine; its first step runs inside this call.</summary>
    /// <param name="steps">What the routine does.</param>
    /// <param name="owner">The routine ends with this object.</param>
    /// <param name="finished">Told about the end; without it, a failure goes to the log.</param>
    /// <param name="cancellation">Ends the routine at its next step.</param>
    public Routine Start(
        IEnumerator steps,
        EngineObject? owner = null,
        Action<Routine>? finished = null,
        CancellationToken cancellation = default)
    {
        var routine = new Routine(steps, owner, finished, cancellation);
        _routines.Add(routine);
        routine.Step();
        return routine;
    }

    internal void Step()
    {
        for (int i = 0, count = _routines.Count; i < count; i++)
        {
            var routine = _routines[i];
            if (routine.Owner is { IsDestroyed: true })
            {
                routine.Stop();
            }
            else if (routine.LastFrame != Time.FrameCount)
            {
                // One that was started in this frame has already made its step.
                routine.Step();
            }
        }

        _routines.RemoveAll(static routine => routine.IsFinished);
    }
}
