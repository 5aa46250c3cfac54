/*
 * Replays a sequence of elapsed times. Each Update pulls one entry and publishes it through
 * Elapsed, provided that time does not run backwards. The enumerator is held from construction
 * until Dispose.
 */
using PvCommon.Times;

namespace PvCommon.Updatables;

/// <summary>Takes its times from a list, one with every update, and stays at the last.</summary>
public sealed class SpecifiedTimekeeper : ITimekeeper, IUpdatable
{
    private readonly IEnumerator<ElapsedTime> _times;

    public SpecifiedTimekeeper(IEnumerable<ElapsedTime> specifiedTimesEnumerator)
        : this(DateTimeOffset.Now, specifiedTimesEnumerator)
    {
    }

    public SpecifiedTimekeeper(DateTimeOffset startTime, IEnumerable<ElapsedTime> specifiedTimesEnumerator)
    {
        ArgumentNullException.ThrowIfNull(specifiedTimesEnumerator);
        StartTime = startTime;
        _times = specifiedTimesEnumerator.GetEnumerator();
    }

    public DateTimeOffset StartTime { get; }

    public ElapsedTime Elapsed { get; private set; }

    public bool IsDisposed { get; private set; }

    public void Update()
    {
        // Testing IsDisposed first keeps the disposed enumerator untouched.
        if (IsDisposed || !_times.MoveNext())
        {
            return;
        }

        // Equal times pass, but 3 s after 5 s throws and leaves Elapsed at 5 s. The first entry is
        // compared with zero.
        if (_times.Current < Elapsed)
        {
            throw new InvalidOperationException($"Time can't go back from {Elapsed} to {_times.Current}.");
        }

        Elapsed = _times.Current;
    }

    public void Dispose()
    {
        IsDisposed = true;
        _times.Dispose();
    }
}
