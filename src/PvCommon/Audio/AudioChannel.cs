using System.Reactive.Linq;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using PvCommon.Timeline;
using Quarn;

namespace PvCommon.Audio;

/// <summary>One voice of a category. It is as loud as the product of four volumes: the engine's, the category's, its own and the track's.</summary>
public sealed class AudioChannel
{
    private readonly AudioSource _source;
    private readonly Subject<float> _volumeChanged = new();
    private readonly ReplaySubject<bool> _playStatusChanged = new(bufferSize: 1);
    private CancellationTokenSource? _fade;
    private float _trackVolume = 1;

    internal AudioChannel(AudioEngineQuarn engine, AudioCategory category)
    {
        AudioEngine = engine;
        Category = category;
        _source = new QuarnObject(category.Name, parent: engine.Root).AddComponent<AudioSource>();
        var volumes = engine.VolumeChanged.Merge(category.VolumeChanged).Subscribe(_ => ApplyVolume());
        _source.Destroyed += volumes.Dispose;
    }

    public AudioEngineQuarn AudioEngine { get; }

    public AudioCategory Category { get; }

    /// <summary>What plays here, or is about to.</summary>
    public AudioSequencer? Sequencer { get; internal set; }

    /// <summary>Whether a sequencer has taken the channel.</summary>
    public bool IsUsing => Sequencer is not null;

    /// <summary>The sound that plays here.</summary>
    public AudioData? AudioData { get; private set; }

    /// <summary>True while a track is heard, all its repetitions included.</summary>
    public bool IsPlaying
    {
        get;
        private set
        {
            if (field != value)
            {
                field = value;
                _playStatusChanged.OnNext(value);
            }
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
            ApplyVolume();
            _volumeChanged.OnNext(value);
        }
    }

    public IObservable<float> VolumeChanged => _volumeChanged;

    public bool IsFadingOut { get; private set; }

    /// <summary>Seconds from the start of the sound; setting it goes on playing from there.</summary>
    public float Time
    {
        get => _source.Time;
        set => _source.Time = value;
    }

    public void Rewind() => Time = 0;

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

        var animation = new FloatAnimation { From = Volume, To = targetVolume, Duration = new Duration(duration) };
        await animation.StartAsync(() => Volume = animation.Value, ct);
        ct.ThrowIfCancellationRequested();
    }

    /// <summary>Goes from silence to a volume.</summary>
    public Task FadeIn(TimeSpan duration, float targetVolume)
    {
        Volume = 0;
        return Fade(duration, targetVolume);
    }

    /// <summary>Goes to silence, as <see cref="Fade"/> does, and then ends what plays here.</summary>
    public async Task FadeOut(TimeSpan duration)
    {
        var fade = Fade(duration, 0);
        IsFadingOut = true;
        await fade;
        Sequencer?.Stop();
    }

    /// <summary>Plays a track as often as it wants to be heard.</summary>
    internal async Task Play(ITrack track, SoundClip clip, CancellationToken ct)
    {
        _trackVolume = track.Volume;
        ApplyVolume();
        AudioData = new AudioData(track, clip);
        _source.Clip = clip;
        _source.Loop = track.LoopCount.IsInfinity;
        _source.Object.Name = $"{Category.Name} {clip.Name}";
        IsPlaying = true;
        for (var left = Math.Max(1, track.LoopCount.Count); left > 0 && !ct.IsCancellationRequested; left--)
        {
            _source.Play();
            await TaskHelper.WaitUntil(static source => !((AudioSource)source!).IsPlaying, _source, ct);
        }

        // After a stop, others may already play here.
        if (!ct.IsCancellationRequested)
        {
            IsPlaying = false;
        }
    }

    internal void Release()
    {
        StopFade();
        AudioData = null;
        _source.Clip = null;
        _source.Object.Name = Category.Name;
        Sequencer = null;
        IsPlaying = false;
    }

    private void StopFade()
    {
        _fade?.Cancel();
        _fade = null;
        IsFadingOut = false;
    }

    private void ApplyVolume() => _source.Volume = AudioEngine.Volume * Category.Volume * Volume * _trackVolume;
}
