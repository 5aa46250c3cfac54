using System.Collections.Concurrent;
using System.Diagnostics;
using PvCommon.Times;
using SystemAsync;

namespace PvCommon.Updatables;

/// <summary>An update loop that times itself and needs no engine. It runs on the context on which it was started.</summary>
public sealed class UpdateScheduler(int? targetRate = 60, IEnumerable<IUpdatable<UpdateTime>>? updatables = null) : IDisposable
{
    private readonly List<IUpdatable<UpdateTime>> _updatables = [];
    private readonly ConcurrentQueue<IUpdatable<UpdateTime>> _added = new(updatables ?? []);

    // Stands for the current run, so that a stopped loop can't take a later start for its own.
    private object? _run;
    private TaskCompletionSource? _pause;

    /// <summary>An item has failed; the pass goes on.</summary>
    public event UnhandledExceptionEventHandler? UnhandledException;

    /// <summary>Updates per second. Without a rate they follow each other after a millisecond.</summary>
    public int? TargetRate { get; set; } = targetRate;

    /// <summary>Milliseconds from one pass to the next.</summary>
    public int DelayTime => TargetRate is { } rate and not 0 ? 1000 / rate : 0;

    public IReadOnlyList<IUpdatable<UpdateTime>> Updatables => _updatables;

    public bool IsPlaying => _run != null;

    public bool IsPaused => _pause != null;

    /// <summary>From any thread. The item joins the next pass.</summary>
    public void Add(IUpdatable<UpdateTime> updatable) => _added.Enqueue(updatable);

    /// <summary>Only between passes, and only for an item that has joined.</summary>
    public bool Remove(IUpdatable<UpdateTime> updatable) => _updatables.Remove(updatable);

    public async Task RunAsync(ITimekeeper? timekeeper = null, CancellationToken ct = default)
    {
        var run = new object();
        if (Interlocked.CompareExchange(ref _run, run, null) != null)
        {
            throw new InvalidOperationException("This scheduler has started already.");
        }

        timekeeper ??= new SimpleTimekeeper();
        var time = new UpdateTime(timekeeper.Elapsed);
        while (!ct.IsCancellationRequested && _run == run)
        {
            var start = Stopwatch.GetTimestamp();
            time.Update(Read(timekeeper));
            UpdateItems(time);
            var delay = (int)(DelayTime - Stopwatch.GetElapsedTime(start).TotalMilliseconds);

            if (_pause is { } pause)
            {
                await pause.Task.WaitAsync(ct).NoThrow();
                time.SkipTo(Read(timekeeper));
            }

            // Without a pause, passes that take long would keep their thread for ever.
            await Task.Delay(Math.Max(1, delay), CancellationToken.None);
        }

        if (_run == run)
        {
            End();
        }
    }

    public void Pause()
    {
        ThrowIfNotPlaying();
        Interlocked.CompareExchange(ref _pause, new(), null);
    }

    public void Resume()
    {
        ThrowIfNotPlaying();
        EndPause();
    }

    public void Stop()
    {
        ThrowIfNotPlaying();
        End();
    }

    public void Dispose() => End();

    private static ElapsedTime Read(ITimekeeper timekeeper)
    {
        (timekeeper as IUpdatable)?.Update();
        return timekeeper.Elapsed;
    }

    private void UpdateItems(in UpdateTime time)
    {
        while (_added.TryDequeue(out var added))
        {
            _updatables.Add(added);
        }

        _updatables.RemoveAll(static x => x.IsDisposed);

        // An item may finish another one during the pass.
        foreach (var item in _updatables.Where(static x => !x.IsDisposed))
        {
            try
            {
                item.Update(time);
            }
            catch (Exception exception)
            {
                UnhandledException?.Invoke(this, new(exception, isTerminating: false));
            }
        }
    }

    private void End()
    {
        _run = null;
        EndPause();
    }

    private void EndPause() => Interlocked.Exchange(ref _pause, null)?.SetResult();

    private void ThrowIfNotPlaying()
    {
        if (!IsPlaying)
        {
            throw new InvalidOperationException("This scheduler is not playing.");
        }
    }
}
