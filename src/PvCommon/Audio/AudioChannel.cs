using System.Reactive.Linq;
using PvCommon.Timeline;
using Quarn;

namespace PvCommon.Audio;

/// <summary>One voice of a category. It is as loud as the product of four volumes: the engine's, the category's, its own and the track's.</summary>
public sealed class AudioChannel
{
    private readonly AudioEngineQuarn _engine;
    private readonly AudioSource _source;
    private CancellationTokenSource? _fade;
    private float _trackVolume = 1;

    internal AudioChannel(AudioEngineQuarn engine, AudioCategory category)
    {
        _engine = engine;
        Category = category;
        _source = new QuarnObject(category.Name, parent: engine.Root).AddComponent<AudioSource>();
        var volumes = engine.VolumeChanged.Merge(category.VolumeChanged).Subscribe(_ => ApplyVolume());
        _source.Destroyed += volumes.Dispose;
    }

    public AudioCategory Category { get; }

    /// <summary>What plays here, or is about to.</summary>
    public AudioSequencer? Sequencer { get; internal set; }

    public bool IsPlaying => _source.IsPlaying;

    /// <summary>The channel's own volume. A running fade overwrites it.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            ApplyVolume();
        }
    }

    /// <summary>Seconds from the start of the sound; setting it goes on playing from there.</summary>
    public float Time
    {
        get => _source.Time;
        set => _source.Time = value;
    }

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
            await TaskHelper.WaitUntil(static channel => ((AudioChannel)channel!).IsPlaying, this, ct);
            ct.ThrowIfCancellationRequested();
        }

        var animation = new FloatAnimation { From = Volume, To = targetVolume, Duration = new Duration(duration) };
        await animation.StartAsync(() => Volume = animation.Value, ct);
        ct.ThrowIfCancellationRequested();
    }

    /// <summary>Plays a track as often as it wants to be heard.</summary>
    internal async Task Play(ITrack track, SoundClip clip, CancellationToken ct)
    {
        if (ct.IsCancellationRequested)
        {
            return;
        }

        _trackVolume = track.Volume;
        ApplyVolume();
        _source.Clip = clip;
        _source.Loop = track.LoopCount.IsInfinity;
        _source.Object.Name = $"{Category.Name} {clip.Name}";
        for (var left = Math.Max(1, track.LoopCount.Count); left > 0 && !ct.IsCancellationRequested; left--)
        {
            _source.Play();
            await TaskHelper.WaitUntil(static source => !((AudioSource)source!).IsPlaying, _source, ct);
        }
    }

    internal void Release()
    {
        StopFade();
        _source.Clip = null;
        _source.Object.Name = Category.Name;
        Sequencer = null;
    }

    private void StopFade()
    {
        _fade?.Cancel();
        _fade = null;
    }

    private void ApplyVolume() => _source.Volume = _engine.Volume * Category.Volume * Volume * _trackVolume;
}
