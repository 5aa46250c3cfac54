using System.Collections;
using System.Reactive.Disposables;
using System.Reactive.Subjects;
using System.Runtime.CompilerServices;
using GeneratedCommon.ApplicationModel;
using PvCommon.Timeline;
using Quarn;
using SystemAsync;

namespace PvCommon;

/// <summary>The driver of everything that waits or moves: once per frame it stamps its clock and updates its items.</summary>
public sealed class TaskHelperBehaviour : SingletonBehaviour<TaskHelperBehaviour>, IClock
{
    private readonly UpdatableCollection _updatables;
    private readonly ConditionalWeakTable<IUpdatable, Exception> _failures = [];
    private readonly Subject<Null?> _destroyed = new();
    private readonly CancellationTokenSource _cancelOnDestroy = new();
    private SynchronizationContext? _sync;

    public TaskHelperBehaviour() => _updatables = new UpdatableCollection(ReportOnce);

    /// <summary>The time at which the current frame's updates began.</summary>
    public DateTime Now { get; private set; }

    public TimeSpan CurrentTime => new(Now.Ticks);

    /// <summary>Signals once, when the driver is about to finish what still waits.</summary>
    public new IObservable<Null?> Destroyed => _destroyed;

    protected override FramePhase Phase => FramePhase.Driver;

    /// <summary>Updates the item from the next pass on. Disposing the result ends the token's hold on the item.</summary>
    internal IDisposable Add(IUpdatable updatable, CancellationToken ct = default)
    {
        SetClock(updatable);
        _updatables.Add(updatable);
        return ct.CanBeCanceled ? ct.Register(static item => ((IUpdatable)item!).Dispose(), updatable) : Disposable.Empty;
    }

    /// <summary>Updates the item until it is disposed; cancelling disposes it and ends the task normally.</summary>
    internal async Task Run(IUpdatable updatable, CancellationToken ct = default)
    {
        ct.ThrowIfCancellationRequested();
        SetClock(updatable);
        await Await(new UpdateUntil(updatable, _cancelOnDestroy.Token, ct));
    }

    internal async Task Delay(TimeSpan delay, CancellationToken ct = default)
    {
        if (delay > TimeSpan.Zero)
        {
            await Await(new WaitTimer(this, delay, _cancelOnDestroy.Token, ct));
        }
    }

    internal ValueTask WaitUntil(Predicate<object?> isCompleted, object? state, CancellationToken ct) =>
        Await(new WaitUntil(isCompleted, state, _cancelOnDestroy.Token, ct));

    internal void Post(Action action)
    {
        if (_sync is null)
        {
            throw new InvalidOperationException("The main thread has no synchronization context to post to: start the program with Boot.");
        }

        _sync.Post(static action => ((Action)action!)(), action);
    }

    internal Task StartCoroutineAsTask(IEnumerator routine, EngineObject? checkObject, CancellationToken ct) =>
        StartCoroutineAsTask<object?>(_ => routine, checkObject, ct);

    /// <summary>The task has the first value that the routine delivers, while the routine goes on to its own end.</summary>
    internal Task<T> StartCoroutineAsTask<T>(Func<Action<T>, IEnumerator> routine, EngineObject? checkObject, CancellationToken ct)
    {
        if (IsDestroyed)
        {
            return Task.FromException<T>(new TaskCanceledException());
        }

        ct.ThrowIfCancellationRequested();
        var completion = new TaskCompletionSource<T>();
        var steps = routine(result => completion.TrySetResult(result));
        if (Object.World.IsMainThread)
        {
            Start();
        }
        else
        {
            _sync.PostIfNotCurrent(Start);
        }

        return completion.Task;

        void Start() => Object.World.Routines.Start(steps, this, ended => Complete(completion, ended), ct, checkObject);
    }

    protected override void AwakeInternal()
    {
        Now = Time.Now;
        _sync = SynchronizationContext.Current;
        Timeline.Timeline.DefaultRunner = static (item, ct) => Instance.Run(item, ct);
    }

    protected override void Start() => _sync = SynchronizationContext.Current;

    protected override void Update()
    {
        Now = Time.Now;
        _updatables.Update();
    }

    protected override void OnDestroy()
    {
        _cancelOnDestroy.Cancel();
        Invoke(() => _destroyed.OnNext(null));
        var drain = new ExitDrain(Name, _updatables.Count);
        var unfinished = _updatables.Stop(Report, ExitDrain.Limit);
        if (unfinished is not null)
        {
            Log.Warning($"{unfinished.Length} updatables does not finish");
        }

        bool Report()
        {
            drain.Report(_updatables.Count);
            return false;
        }
    }

    private static void Complete<T>(TaskCompletionSource<T> completion, Routine ended)
    {
        if (ended.Error is { } error)
        {
            if (!completion.TrySetException(error))
            {
                Log.Exception(error, "A routine failed after it had delivered its result");
            }
        }
        else if (ended.IsCanceled)
        {
            completion.TrySetCanceled();
        }
        else
        {
            completion.TrySetResult(default!);
        }
    }

    private ValueTask Await(Wait wait)
    {
        Add(wait);
        return wait.ToTask();
    }

    // An item that fails in every frame would flood whoever shows the errors.
    private void ReportOnce(IUpdatable item, Exception exception)
    {
        if (_failures.TryAdd(item, exception))
        {
            Application.Current.ReportUnhandledException(exception);
        }
    }

    private void SetClock(IUpdatable updatable)
    {
        if (updatable is Timeline.Timeline timeline)
        {
            timeline.Clock = this;
        }
    }
}
