using System.Collections.Immutable;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using PvCommon.Loader;
using Quarn;

namespace PvCommon.Audio;

/// <summary>Knows what plays, and how loud the whole is. A back end supplies the channels and loads the sounds.</summary>
public abstract class AudioEngine
{
    private readonly HashSet<string> _reportedFailures = [];
    private readonly Subject<float> _volumeChanged = new();
    private float _volume = 1;

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            OnVolumeChanged();
        }
    }

    public IObservable<float> VolumeChanged => _volumeChanged;

    /// <summary>What plays now, in the order of the starts; a snapshot.</summary>
    internal ImmutableArray<AudioSequencer> AudioSequencers { get; private set; } = [];

    internal AudioSequencer Play(IPlayList playList, TimeSpan fadeIn, float volume)
    {
        var sequencer = GetSequencer(playList);
        var channel = GetBlankChannel(playList.Category);
        channel.Initialize();
        sequencer.SetChannel(channel);
        AudioSequencers = AudioSequencers.Add(sequencer);

        // The volume comes first: the device would play the first samples too loud.
        channel.FadeIn(fadeIn, volume).FireAndForget();
        sequencer.Play(CancellationToken.None).FireAndForget();
        return sequencer;
    }

    internal void Stop(AudioCategory category) => Stop(AudioSequencers.Where(sequencer => sequencer.PlayList.Category == category));

    internal void StopAll() => Stop(AudioSequencers);

    internal void Remove(AudioSequencer sequencer) => AudioSequencers = AudioSequencers.Remove(sequencer);

    internal void ReportFailure(IPlayList playList, Exception exception)
    {
        // Effects are asked for again and again.
        if (_reportedFailures.Add((exception as ResourceLoaderException)?.Url ?? exception.Message))
        {
            Log.Exception(exception, $"The play list '{playList.Name}' stays silent");
        }
    }

    /// <summary>Makes a new one for each call.</summary>
    protected abstract AudioSequencer GetSequencer(IPlayList playList);

    /// <summary>A channel that nobody uses.</summary>
    protected abstract AudioChannel GetBlankChannel(AudioCategory category);

    protected virtual void OnVolumeChanged() => _volumeChanged.OnNext(Volume);

    private static void Stop(IEnumerable<AudioSequencer> sequencers)
    {
        foreach (var sequencer in sequencers)
        {
            sequencer.Stop();
        }
    }
}
