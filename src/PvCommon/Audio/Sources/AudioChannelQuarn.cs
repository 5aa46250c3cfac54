using System.Reactive.Disposables;
using System.Reactive.Linq;
using GeneratedCommon.Tasks;
using Quarn;

namespace PvCommon.Audio.Quarn;

/// <summary>Plays on a sound source, as loud as the product of four volumes: the engine's, the category's, its own and the track's.</summary>
public sealed class AudioChannelQuarn : AudioChannel
{
    private float _trackVolume = 1;

    public AudioChannelQuarn(AudioEngineQuarn engine, AudioCategory category)
        : base(engine, category)
    {
        AudioSource = new QuarnObject(category.Name, parent: engine.Root).AddComponent<AudioSource>();
        Disposables.Add(Disposable.Create(AudioSource.Object.Destroy));

        // A category outlives every scene, and would keep this channel alive.
        var volumes = engine.VolumeChanged.Merge(category.VolumeChanged).Subscribe(_ => ApplyVolume());
        AudioSource.Destroyed += volumes.Dispose;
        ApplyVolume();
    }

    public AudioSource AudioSource { get; }

    public override Task Play(AudioData data, TimeSpan interval, CancellationToken ct)
    {
        if (data is not AudioDataQuarn { AudioClip: var clip, Track: var track })
        {
            throw new ArgumentException("Invalid data.", nameof(data));
        }

        if (IsPlaying)
        {
            Stop();
        }

        _trackVolume = track.Volume;
        ApplyVolume();
        AudioSource.Clip = clip;
        AudioSource.Loop = track.LoopCount.IsInfinity;
        AudioSource.Object.Name = $"{Category.Name} {clip.Name}";
        return Repeat(Math.Max(1, track.LoopCount.Count), interval, base.Play(data, interval, ct), ct);
    }

    public override void Stop()
    {
        // The source comes first: whoever hears of the stop may start another sound here.
        AudioSource.Clip = null;
        AudioSource.Object.Name = Category.Name;
        base.Stop();
    }

    public override float GetTime() => AudioSource.Time;

    public override void SetTime(float seconds) => AudioSource.Time = seconds;

    protected override void OnVolumeChanged()
    {
        ApplyVolume();
        base.OnVolumeChanged();
    }

    /// <summary>Leaves the source alone after a stop, since it may play another sound by then.</summary>
    private async Task Repeat(int count, TimeSpan interval, Task stopped, CancellationToken ct)
    {
        await TaskHelper.Delay(interval, ct);
        for (var left = count; left > 0 && !stopped.IsCompleted; left--)
        {
            AudioSource.Play();
            await TaskHelper.WaitUntil(_ => stopped.IsCompleted || !AudioSource.IsPlaying, null, ct);
        }

        if (!stopped.IsCompleted)
        {
            Finish();
        }
    }

    private void ApplyVolume() => AudioSource.Volume = AudioEngine.Volume * Category.Volume * Volume * _trackVolume;
}
