namespace PvCommon.Audio;

/// <summary>Fades that leave the channel alone once the sequencer has ended, since others may play there.</summary>
public static class AudioSequencerExtensions
{
    /// <inheritdoc cref="AudioChannel.Fade"/>
    public static Task Fade(this AudioSequencer sequencer, TimeSpan duration, float targetVolume) =>
        sequencer.IsPlaying ? sequencer.Channel.Fade(duration, targetVolume) : Task.CompletedTask;

    /// <inheritdoc cref="AudioChannel.FadeIn"/>
    public static Task FadeIn(this AudioSequencer sequencer, TimeSpan duration, float targetVolume) =>
        sequencer.IsPlaying ? sequencer.Channel.FadeIn(duration, targetVolume) : Task.CompletedTask;

    /// <summary>Becomes silent and stops. The task is cancelled if another change of the volume comes in between.</summary>
    public static async Task FadeOut(this AudioSequencer sequencer, TimeSpan duration)
    {
        if (!sequencer.IsPlaying || !sequencer.Channel.IsPlaying)
        {
            // What can't be heard has nothing to fade.
            sequencer.Stop();
            return;
        }

        try
        {
            await sequencer.Channel.FadeOut(duration);
        }
        catch (OperationCanceledException) when (!sequencer.IsPlaying)
        {
            // A stop has brought the silence that the caller waits for.
        }
    }
}
