using System.Reactive.Linq;
using Quarn;

namespace PvCommon.Audio;

/// <summary>The loaded sound of a track.</summary>
public sealed class AudioData(ITrack track, SoundClip clip)
{
    public ITrack Track => track;

    /// <summary>Has ended already, since a clip is ready once it is loaded.</summary>
    public IObservable<Null?> Initialized { get; } = Observable.Empty<Null?>();

    public TimeSpan Length => TimeSpan.FromSeconds(clip.Length);

    public int Channels => clip.Channels;

    /// <summary>How many each channel has.</summary>
    public int Samples => clip.Samples;
}
