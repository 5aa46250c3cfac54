/*
 * Repeats an update with a pause after each run, so runs never overlap and the time from start to
 * start is the run plus the pause. The Start overloads all lead to one loop, which holds the
 * current interval and error handling. An update can change both for later rounds, or end the
 * loop, through the options it returns.
 */
using GeneratedCommon.Tasks;
using Quarn;
using SystemAsync;

namespace PvCommon.Timer;

/// <summary>
/// Runs an update again and again until the result is disposed. Unless told otherwise, the first one runs inside the call.
/// </summary>
public static class IntervalUpdater
{
    public static readonly TimeSpan DefaultInterval = TimeSpan.FromSeconds(1);

    // Without a pause, an update that never waits would keep the main thread for ever.
    private static readonly TimeSpan ShortestPause = TimeSpan.FromMilliseconds(1);

    public static IDisposable Start(
        IntervalUpdateOptions options, AsyncFunc<IntervalUpdateOptions?> updater, bool isUpdatingFirst = true) =>
        Start(options.Interval ?? DefaultInterval, options.ErrorHandling ?? ErrorHandlingMethod.Ignore, updater, isUpdatingFirst);

    public static IDisposable Start(
        TimeSpan interval,
        ErrorHandlingMethod errorHandlingMethod,
        AsyncFunc<IntervalUpdateOptions?> updater,
        bool isUpdatingFirst = true)
    {
        var canceler = new CancellationTokenSource().ToCanceler();
        // The loop runs inside this call up to its first real wait, so a first update that doesn't
        // wait is done before the caller gets the canceler.
        RunAsync(interval, errorHandlingMethod, updater, isUpdatingFirst, canceler.Token).FireAndForget();
        return canceler;
    }

    /// <summary>
    /// The updater is called inside the loop's try block, so its exceptions follow the error
    /// handling too.
    /// </summary>
    public static IDisposable Start(
        Func<IntervalUpdateOptions?> updater,
        TimeSpan interval,
        ErrorHandlingMethod errorHandlingMethod = ErrorHandlingMethod.Ignore,
        bool isUpdatingFirst = true) =>
        Start(interval, errorHandlingMethod, _ => Task.FromResult(updater()), isUpdatingFirst);

    public static IDisposable Start(
        Action updater,
        TimeSpan interval,
        ErrorHandlingMethod errorHandlingMethod = ErrorHandlingMethod.Ignore,
        bool isUpdatingFirst = true)
    {
        return Start(Update, interval, errorHandlingMethod, isUpdatingFirst);

        IntervalUpdateOptions? Update()
        {
            updater();
            // Null means no change, so an updater of this kind keeps its interval and error
            // handling throughout.
            return null;
        }
    }

    private static async Task RunAsync(
        TimeSpan interval,
        ErrorHandlingMethod errorHandling,
        AsyncFunc<IntervalUpdateOptions?> updater,
        bool isUpdatingFirst,
        CancellationToken ct)
    {
        if (!isUpdatingFirst)
        {
            await Pause(interval, ct);
        }

        while (!ct.IsCancellationRequested)
        {
            // Set anew each round, so that a retry shortens one pause and leaves the interval
            // alone.
            var pause = interval;
            try
            {
                if (await updater(ct) is { } options)
                {
                    if (options.IsFinished)
                    {
                        return;
                    }

                    // Both change: if an update at 1 s asks for 5 s, this pause and the later ones
                    // last 5 s. A failure under Retry then waits 1 ms, and the next success
                    // without options 5 s again.
                    pause = interval = options.Interval ?? interval;
                    errorHandling = options.ErrorHandling ?? errorHandling;
                }
            }
            catch (Exception) when (errorHandling == ErrorHandlingMethod.Retry)
            {
                // With End, neither filter matches, so the exception leaves the loop and faults
                // its task.
                pause = ShortestPause;
            }
            catch (Exception) when (errorHandling != ErrorHandlingMethod.End)
            {
                // The next run may do better.
            }

            // Outside the try, so that a cancellation during the pause ends the loop and isn't
            // handled as a failed update.
            await Pause(pause, ct);
        }
    }

    /// <summary>
    /// Zero and negative intervals are raised to the shortest pause as well.
    /// </summary>
    private static Task Pause(TimeSpan pause, CancellationToken ct) =>
        Task.Delay(pause > ShortestPause ? pause : ShortestPause, Time.Provider, ct);
}
