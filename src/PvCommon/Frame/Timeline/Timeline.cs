using System.Reactive.Subjects;

namespace PvCommon.Timeline;

/// <summary>
/// Plays from progress 0 to 1, updated once per frame. When it stops, for whatever reason, it publishes its last progress,
/// then its state, then its completion.
/// </summary>
public abstract class Timeline : IUpdatable
{
    private readonly Subject<float> _progressChanged = new();
    private readonly Subject<Box<TimelineState>> _stateChanged = new();
    private readonly Subject<Null?> _completed = new();

    /// <summary>Updates a timeline until it is disposed; the per-frame driver brings it.</summary>
    public static Func<IUpdatable, CancellationToken, Task>? DefaultRunner { get; set; }

    public static IClock DefaultClock { get; } = new DefaultClock();

    public IObservable<float> ProgressChanged => _progressChanged;

    public IObservable<Box<TimelineState>> StateChanged => _stateChanged;

    public IObservable<Null?> Completed => _completed;

    public float Progress
    {
        get;
        protected set
        {
            if (field != value)
            {
                field = value;
                _progressChanged.OnNext(value);
            }
        }
    }

    public TimelineState State
    {
        get;
        protected set
        {
            field = value;
            if (_stateChanged.HasObservers)
            {
                _stateChanged.OnNext(value.Box());
            }
        }
    }

    public bool IsDisposed
    {
        get;
        protected set
        {
            field = value;
            if (value)
            {
                _completed.OnNext(null);
            }
        }
    }

    public IClock Clock
    {
        get;
        set => field = value ?? throw new ArgumentNullException(nameof(value));
    }
    = DefaultClock;

    public RepeatBehavior? RepeatBehavior { get; set; }

    public Duration Duration { get; set; }

    public float SpeedRatio { get; set; } = 1;

    /// <summary>Whether each cycle plays back again; the timeline then ends where it began.</summary>
    public bool AutoReverse { get; set; }

    public abstract void Start();

    public abstract void Stop();

    public abstract void Pause();

    public abstract void Resume();

    public abstract void Reset();

    public abstract void Update();

    public void Dispose() => Stop();
}
