using GeneratedCommon.Tasks;

namespace PvCommon.Audio;

/// <summary>Plays one play list, once, on one channel.</summary>
public sealed class AudioSequencer
{
    private readonly AudioEngineQuarn _engine;
    private readonly CancellationTokenSource _stop = new();

    internal AudioSequencer(AudioEngineQuarn engine, IPlayList playList, AudioChannel channel)
    {
        _engine = engine;
        PlayList = playList;
        Channel = channel;
        channel.Sequencer = this;
    }

    public IPlayList PlayList { get; }

    /// <summary>Others may play on it once this one has ended.</summary>
    public AudioChannel Channel { get; }

    /// <summary>True from the start to the end, pauses before the tracks included.</summary>
    public bool IsPlaying => !_stop.IsCancellationRequested;

    public bool IsFadingOut { get; private set; }

    /// <summary>Ends when the play list has been played or was stopped; a sound that can't be played ends it too.</summary>
    public Task Task { get; private set; } = Task.CompletedTask;

    /// <summary>Frees the channel at once.</summary>
    public void Stop()
    {
        if (IsPlaying)
        {
            _stop.Cancel();
            Channel.Release();
            _engine.Remove(this);
        }
    }

    /// <inheritdoc cref="AudioChannel.Fade"/>
    public async Task Fade(TimeSpan duration, float targetVolume)
    {
        if (IsPlaying)
        {
            IsFadingOut = false;
            await Channel.Fade(duration, targetVolume);
        }
    }

    /// <summary>Goes from silence to a volume.</summary>
    public Task FadeIn(TimeSpan duration, float targetVolume)
    {
        if (IsPlaying)
        {
            Channel.SetVolume(0);
        }

        return Fade(duration, targetVolume);
    }

    /// <summary>Becomes silent and stops. The task is cancelled if another change of the volume comes in between.</summary>
    public async Task FadeOut(TimeSpan duration)
    {
        // What can't be heard yet has nothing to fade.
        if (IsPlaying && Channel.IsPlaying)
        {
            var fade = Fade(duration, 0);
            IsFadingOut = true;
            try
            {
                await fade;
            }
            catch (OperationCanceledException) when (!IsPlaying)
            {
                // Who waits for silence has it.
            }
        }

        Stop();
    }

    internal void Start(TimeSpan fadeIn, float volume)
    {
        FadeIn(fadeIn, volume).FireAndForget();
        Task = PlayTracks();
    }

    private async Task PlayTracks()
    {
        try
        {
            ITrack[] tracks = [.. PlayList.Tracks];
            var clips = await Task.WhenAll(tracks.Select(_engine.LoadAsync));
            foreach (var (track, clip) in tracks.Zip(clips))
            {
                await TaskHelper.Delay(track.Interval, _stop.Token);
                await Channel.Play(track, clip, _stop.Token);
            }
        }
        catch (Exception exception)
        {
            _engine.ReportFailure(PlayList, exception);
        }
        finally
        {
            Stop();
        }
    }
}
