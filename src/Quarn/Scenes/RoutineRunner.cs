using System.Collections;

namespace Quarn;

/// <summary>Steps all running routines once per frame, in the order in which they were started.</summary>
public sealed class RoutineRunner
{
    private readonly List<Routine> _routines = [];

    /// <summary>Starts a routine; its first step runs inside this call.</summary>
    /// <param name="steps">What the routine does.</param>
    /// <param name="owner">The routine ends with this object, and doesn't begin without it.</param>
    /// <param name="finished">Told about the end; without it, a failure goes to the log.</param>
    /// <param name="cancellation">Ends the routine at its next step, but not while it waits for a task.</param>
    /// <param name="checkObject">Ends the routine in the same way when it is destroyed.</param>
    public Routine Start(
        IEnumerator steps,
        EngineObject? owner = null,
        Action<Routine>? finished = null,
        CancellationToken cancellation = default,
        EngineObject? checkObject = null)
    {
        var routine = new Routine(steps, owner, finished, cancellation, checkObject);
        _routines.Add(routine);
        routine.Step();
        return routine;
    }

    /// <summary>Abandons what still runs, so that its clean-up runs.</summary>
    internal void Stop()
    {
        foreach (var routine in _routines.ToArray())
        {
            routine.Stop();
        }
    }

    internal void Step()
    {
        for (int i = 0, count = _routines.Count; i < count; i++)
        {
            var routine = _routines[i];

            // One that was started in this frame has already made its step.
            if (routine.LastFrame != Time.FrameCount)
            {
                routine.Step();
            }
        }

        _routines.RemoveAll(static routine => routine.IsFinished);
    }
}
