using GeneratedCommon.Tasks;

namespace PvCommon.Timeline;

/// <summary>
/// Plays timelines as tasks. Cancelling sets a timeline to its end and completes the task normally; only a token that is
/// cancelled before the start gives a cancelled task.
/// </summary>
public static class TimelineExtentions
{
    public static async Task StartAsync(this Timeline t, CancellationToken ct = default)
    {
        ct.ThrowIfCancellationRequested();
        t.Start();
        await Run(t, ct);
    }

    /// <param name="t">What to play.</param>
    /// <param name="onProgress">Called on every change of progress, except after the cancellation.</param>
    /// <param name="ct">Ends the timeline early.</param>
    public static async Task StartAsync(this Timeline t, Action onProgress, CancellationToken ct = default)
    {
        ct.ThrowIfCancellationRequested();
        using var subscription = t.ProgressChanged.Subscribe(_ =>
        {
            if (!ct.IsCancellationRequested)
            {
                onProgress();
            }
        });
        t.Start();
        await Run(t, ct);
    }

    /// <summary>Waits for the end of a timeline that somebody else plays; cancelling gives a cancelled task.</summary>
    public static Task AsTask(this Timeline t, CancellationToken ct = default) => t.Completed.ToFirstTask(ct);

    private static Task Run(Timeline t, CancellationToken ct)
    {
        var run = Timeline.DefaultRunner ?? throw new InvalidOperationException("Timeline.DefaultUpdater is not initialized.");
        return run(t, ct);
    }
}
