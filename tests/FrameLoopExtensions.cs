using System.Diagnostics;

namespace Quarn.Testing;

/// <summary>
/// Steps the loop in tests. They are plain methods without await: what a test awaited would itself wait for the next step.
/// The test runner brings a context of its own, which the first step replaces: take one before you count frames.
/// </summary>
internal static class FrameLoopExtensions
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    public static void Step(this FrameLoop loop, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            loop.Step();
        }
    }

    /// <summary>Steps until something has happened; fails when it takes longer than the given time.</summary>
    public static void StepUntil(this FrameLoop loop, Func<bool> hasHappened, double seconds = 10)
    {
        for (var frames = seconds * Time.StepsPerSecond; !hasHappened(); frames--)
        {
            if (frames <= 0)
            {
                throw new TimeoutException($"It did not happen within {seconds} s. {loop.InputSource}");
            }

            loop.Step();
        }
    }

    /// <summary>Steps until the task has ended, and throws what it ended with.</summary>
    public static void StepUntilDone(this FrameLoop loop, Task task)
    {
        var start = Stopwatch.GetTimestamp();
        while (!task.IsCompleted)
        {
            if (Stopwatch.GetElapsedTime(start) > Patience)
            {
                throw new TimeoutException($"The task is still {task.Status} after {Time.FrameCount} frames.");
            }

            loop.Step();
        }

        task.GetAwaiter().GetResult();
    }

    /// <inheritdoc cref="StepUntilDone(FrameLoop, Task)"/>
    public static T StepUntilDone<T>(this FrameLoop loop, Task<T> task)
    {
        loop.StepUntilDone((Task)task);
        return task.Result;
    }
}
