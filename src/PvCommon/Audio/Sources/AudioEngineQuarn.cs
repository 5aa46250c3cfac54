using PvCommon.Resource;
using Quarn;

namespace PvCommon.Audio.Quarn;

/// <summary>Plays clips from a resource provider on the sound sources of a scene.</summary>
public sealed class AudioEngineQuarn : AudioEngine
{
    private readonly Dictionary<string, SoundClip> _clips = [];

    public AudioEngineQuarn(QuarnObject root)
    {
        Root = root;
        AudioChannels = new(category => new AudioChannelQuarn(this, category));
    }

    /// <summary>Carries the sound sources; when it goes, everything is silent.</summary>
    public QuarnObject Root { get; }

    public AudioChannelBuffer<AudioChannelQuarn> AudioChannels { get; }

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

    protected override AudioSequencer GetSequencer(IPlayList playList) => new AudioSequencerQuarn(this, playList);

    protected override AudioChannel GetBlankChannel(AudioCategory category) => AudioChannels.GetBlankChannel(category);
}
