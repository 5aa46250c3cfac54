using System.Collections.Immutable;
using System.Reactive.Subjects;
using PvCommon.Loader;
using PvCommon.Resource;
using Quarn;

namespace PvCommon.Audio;

/// <summary>The channels that play and what plays on them.</summary>
/// <param name="root">Carries the sound sources; when it goes, everything is silent.</param>
public sealed class AudioEngineQuarn(QuarnObject root)
{
    private readonly Dictionary<AudioCategory, List<AudioChannel>> _channels = [];
    private readonly Dictionary<string, SoundClip> _clips = [];
    private readonly HashSet<string> _reportedFailures = [];
    private readonly Subject<float> _volumeChanged = new();

    public QuarnObject Root { get; } = root;

    /// <summary>Finds the sound of a track by the track's name.</summary>
    public IResourceProvider? ResourceProvider
    {
        get;
        set
        {
            field = value;
            _clips.Clear();
        }
    }

    public float Volume
    {
        get;
        set
        {
            field = value;
            _volumeChanged.OnNext(value);
        }
    }

    = 1;

    public IObservable<float> VolumeChanged => _volumeChanged;

    /// <summary>What plays now, in the order of the starts; a snapshot.</summary>
    public ImmutableArray<AudioSequencer> AudioSequencers { get; private set; } = [];

    internal AudioSequencer Play(IPlayList playList, TimeSpan fadeIn, float volume)
    {
        var sequencer = new AudioSequencer(this, playList, TakeChannel(playList.Category));
        AudioSequencers = AudioSequencers.Add(sequencer);
        sequencer.Start(fadeIn, volume);
        return sequencer;
    }

    internal void Remove(AudioSequencer sequencer) => AudioSequencers = AudioSequencers.Remove(sequencer);

    internal async Task<SoundClip> LoadAsync(ITrack track)
    {
        if (!_clips.TryGetValue(track.Name, out var clip))
        {
            clip = await ResourceProviderExtensions.LoadAsync(track.Name, path => ResourceProvider?.LoadAsync<SoundClip>(path));
            if (track.StorageType == StorageType.InMemory)
            {
                _clips[track.Name] = clip;
            }
        }

        return clip;
    }

    internal void ReportFailure(IPlayList playList, Exception exception)
    {
        // Effects are asked for again and again.
        if (_reportedFailures.Add((exception as ResourceLoaderException)?.Url ?? exception.Message))
        {
            Log.Exception(exception, $"The play list '{playList.Name}' stays silent");
        }
    }

    /// <summary>A free channel; in a full category the first one gives up what it plays.</summary>
    private AudioChannel TakeChannel(AudioCategory category)
    {
        if (!_channels.TryGetValue(category, out var channels))
        {
            _channels[category] = channels = [];
        }

        if (channels.Find(channel => !channel.IsUsing) is { } free)
        {
            return free;
        }

        if (channels.Count < category.Channels)
        {
            channels.Add(new AudioChannel(this, category));
            return channels[^1];
        }

        channels[0].Sequencer?.Stop();
        return channels[0];
    }
}
