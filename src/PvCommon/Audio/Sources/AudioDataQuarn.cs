/*
 * Wraps a clip that is already loaded: the constructor stores it before calling OnInitialized,
 * since Length, Channels and Samples are all read from that clip.
 */
using Quarn;

namespace PvCommon.Audio.Quarn;

/// <summary>A track's clip, which is ready from the start.</summary>
public sealed class AudioDataQuarn : AudioData
{
    public AudioDataQuarn(ITrack track, SoundClip clip)
        : base(track)
    {
        AudioClip = clip;
        OnInitialized();
    }

    public SoundClip AudioClip { get; }

    public override TimeSpan Length => TimeSpan.FromSeconds(AudioClip.Length);

    public override int Channels => AudioClip.Channels;

    public override int Samples => AudioClip.Samples;
}
