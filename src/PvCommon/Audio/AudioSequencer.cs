using System.Reactive.Subjects;
using GeneratedCommon.Tasks;

namespace PvCommon.Audio;

/// <summary>Plays one play list, once, on one channel.</summary>
public sealed class AudioSequencer
{
    private readonly CancellationTokenSource _stop = new();
    private readonly Subject<AudioSequencerEventArgs> _playing = new();

    internal AudioSequencer(AudioEngineQuarn engine, IPlayList playList, AudioChannel channel)
    {
        AudioEngine = engine;
        PlayList = playList;
        Channel = channel;
        channel.Sequencer = this;
    }

    public AudioEngineQuarn AudioEngine { get; }

    public IPlayList PlayList { get; }

    /// <summary>Others may play on it once this one has ended.</summary>
    public AudioChannel Channel { get; }

    /// <summary>True from the start to the end, pauses before the tracks included.</summary>
    public bool IsPlaying => !_stop.IsCancellationRequested;

    /// <summary>Tells of each track when it has started.</summary>
    public IObservable<AudioSequencerEventArgs> Playing => _playing;

    /// <summary>Ends when the play list has been played or was stopped; a sound that can't be played ends it too.</summary>
    public Task Task { get; private set; } = Task.CompletedTask;

    /// <summary>Frees the channel at once.</summary>
    public void Stop()
    {
        if (IsPlaying)
        {
            _stop.Cancel();
            Channel.Release();
            AudioEngine.Remove(this);
        }
    }

    /// <inheritdoc cref="AudioChannel.Fade"/>
    public Task Fade(TimeSpan duration, float targetVolume) => IsPlaying ? Channel.Fade(duration, targetVolume) : Task.CompletedTask;

    /// <inheritdoc cref="AudioChannel.FadeIn"/>
    public Task FadeIn(TimeSpan duration, float targetVolume) => IsPlaying ? Channel.FadeIn(duration, targetVolume) : Task.CompletedTask;

    /// <summary>Becomes silent and stops. The task is cancelled if another change of the volume comes in between.</summary>
    public async Task FadeOut(TimeSpan duration)
    {
        if (!IsPlaying || !Channel.IsPlaying)
        {
            // What can't be heard yet has nothing to fade.
            Stop();
            return;
        }

        try
        {
            await Channel.FadeOut(duration);
        }
        catch (OperationCanceledException) when (!IsPlaying)
        {
            // Who waits for silence has it.
        }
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
            var clips = await Task.WhenAll(tracks.Select(AudioEngine.LoadAsync));
            foreach (var (track, clip) in tracks.Zip(clips))
            {
                await TaskHelper.Delay(track.Interval, _stop.Token);
                if (!IsPlaying)
                {
                    return;
                }

                var end = Channel.Play(track, clip, _stop.Token);
                _playing.OnNext(new AudioSequencerEventArgs(Channel));
                await end;
            }
        }
        catch (Exception exception)
        {
            AudioEngine.ReportFailure(PlayList, exception);
        }
        finally
        {
            Stop();
        }
    }
}
