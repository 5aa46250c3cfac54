using System.Reactive.Disposables;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;

namespace PvCommon.Audio;

/// <summary>One voice of a category, with a volume of its own. A back end derives the class that makes it heard.</summary>
public abstract class AudioChannel(AudioEngine engine, AudioCategory category) : IDisposable
{
    private readonly Subject<float> _volumeChanged = new();
    private readonly ReplaySubject<bool> _playStatusChanged = new(bufferSize: 1);
    private CancellationTokenSource? _fade;
    private TaskCompletionSource? _end;
    private CancellationTokenRegistration _stopOnCancel;

    public AudioEngine AudioEngine => engine;

    public AudioCategory Category => category;

    /// <summary>Whether the channel is taken. It may be silent all the same, as in the pause before a track.</summary>
    public bool IsUsing { get; private set; }

    /// <summary>The sound that plays here.</summary>
    public AudioData? AudioData { get; protected set; }

    /// <summary>True while a track is heard, all its repetitions included.</summary>
    public bool IsPlaying
    {
        get;
        protected set
        {
            if (field == value)
            {
                return;
            }

            field = value;
            var ended = value ? null : _end;
            if (!value)
            {
                _stopOnCancel.Dispose();
            }

            OnPlayStatusChanged();
            ended?.TrySetResult();
        }
    }

    /// <summary>Begins with the latest change, if there was one.</summary>
    public IObservable<bool> PlayStatusChanged => _playStatusChanged;

    /// <summary>The channel's own volume. A running fade overwrites it.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            OnVolumeChanged();
        }
    }

    public IObservable<float> VolumeChanged => _volumeChanged;

    /// <summary>Cancelled when something interrupts the latest fade.</summary>
    public CancellationToken? FadeCt => _fade?.Token;

    public bool IsFadingOut { get; private set; }

    /// <summary>What has taken the channel; it ends when the channel stops.</summary>
    internal AudioSequencer? Sequencer { get; set; }

    protected CompositeDisposable Disposables { get; } = [];

    /// <summary>Takes the channel, at full volume.</summary>
    public void Initialize() => OnInitialized();

    /// <summary>After the interval, plays a sound as often as its track wants to be heard. A stop or the token ends the task normally.</summary>
    public virtual Task Play(AudioData data, TimeSpan interval, CancellationToken ct)
    {
        if (!IsPlaying || _end is null)
        {
            _end = new TaskCompletionSource();
        }

        var end = _end.Task;
        IsUsing = true;
        AudioData = data;
        IsPlaying = true;
        _stopOnCancel.Dispose();
        _stopOnCancel = ct.Register(Stop);
        return end;
    }

    /// <summary>Ends what plays here and frees the channel.</summary>
    public virtual void Stop()
    {
        var sequencer = Sequencer;
        Sequencer = null;
        StopFade();
        IsUsing = false;
        AudioData = null;
        IsPlaying = false;
        sequencer?.Stop();
    }

    /// <summary>Seconds from the start of the sound.</summary>
    public abstract float GetTime();

    /// <summary>Goes on playing from that many seconds after the start.</summary>
    public abstract void SetTime(float seconds);

    public void Rewind() => SetTime(0);

    /// <summary>Ends a running fade and keeps the given volume.</summary>
    public void SetVolume(float volume)
    {
        StopFade();
        Volume = volume;
    }

    /// <summary>
    /// Goes evenly from the current volume to another, once the sound has started. Whatever else sets the volume
    /// meanwhile cancels the task.
    /// </summary>
    public async Task Fade(TimeSpan duration, float targetVolume)
    {
        StopFade();
        if (duration <= TimeSpan.Zero)
        {
            Volume = targetVolume;
            return;
        }

        _fade = new CancellationTokenSource();
        var ct = _fade.Token;
        if (!IsPlaying)
        {
            await _playStatusChanged.Where(static isPlaying => isPlaying).ToFirstTask(ct);
        }

        await this.Fade(duration, Volume, targetVolume, ct);
    }

    /// <summary>Goes from silence to a volume.</summary>
    public Task FadeIn(TimeSpan duration, float targetVolume)
    {
        Volume = 0;
        return Fade(duration, targetVolume);
    }

    /// <summary>Goes to silence, as <see cref="Fade"/> does, and then stops.</summary>
    public async Task FadeOut(TimeSpan duration)
    {
        var fade = Fade(duration, 0);
        IsFadingOut = true;
        await fade;
        Stop();
    }

    public virtual void Dispose()
    {
        Stop();
        Disposables.Dispose();
        GC.SuppressFinalize(this);
    }

    protected virtual void OnInitialized()
    {
        SetVolume(1);
        IsUsing = true;
    }

    protected virtual void OnPlayStatusChanged() => _playStatusChanged.OnNext(IsPlaying);

    protected virtual void OnVolumeChanged() => _volumeChanged.OnNext(Volume);

    /// <summary>The back end has played the sound to its end. A sequencer keeps the channel for its next track.</summary>
    protected void Finish()
    {
        if (Sequencer is null)
        {
            Stop();
        }
        else
        {
            IsPlaying = false;
        }
    }

    private void StopFade()
    {
        _fade?.Cancel();
        _fade = null;
        IsFadingOut = false;
    }
}
