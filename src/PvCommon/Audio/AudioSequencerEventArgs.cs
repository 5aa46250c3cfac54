namespace PvCommon.Audio;

/// <summary>A track has started.</summary>
public sealed class AudioSequencerEventArgs(AudioChannel audioChannel) : EventArgs
{
    public AudioChannel AudioChannel { get; } = audioChannel;
}
