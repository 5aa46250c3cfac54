using System.Reactive.Subjects;

namespace PvCommon.Audio;

/// <summary>Plays one play list, once, on one channel.</summary>
public abstract class AudioSequencer(AudioEngine engine, IPlayList playList)
{
    private readonly CancellationTokenSource _stop = new();
    private readonly Subject<AudioSequencerEventArgs> _playing = new();
    private AudioChannel? _channel;

    public AudioEngine AudioEngine => engine;

    public IPlayList PlayList => playList;

    /// <summary>Others may play on it once this one has ended.</summary>
    public AudioChannel Channel => _channel ?? throw new InvalidOperationException("A sequencer gets its channel from an AudioPlayer.");

    /// <summary>True from the start to the end, pauses before the tracks included.</summary>
    public bool IsPlaying { get; protected set; }

    /// <summary>Tells of each track when it has started.</summary>
    public IObservable<AudioSequencerEventArgs> Playing => _playing;

    /// <summary>Ends when the play list has been played or was stopped; a sound that can't be played ends it too.</summary>
    public Task Task { get; private set; } = Task.CompletedTask;

    /// <summary>Whether <see cref="Stop"/> was called; sounds may still be loading then.</summary>
    protected bool IsStopping => _stop.IsCancellationRequested;

    /// <summary>Starts the list, unless that has happened before. The token stops it.</summary>
    public Task Play(CancellationToken ct) => IsPlaying || IsStopping ? Task : Task = PlayTracks(ct);

    /// <summary>Frees the channel at once.</summary>
    public virtual void Stop()
    {
        if (IsStopping)
        {
            return;
        }

        IsPlaying = false;
        AudioEngine.Remove(this);
        _stop.Cancel();
        if (_channel?.Sequencer == this)
        {
            _channel.Stop();
        }
    }

    internal void SetChannel(AudioChannel channel)
    {
        _channel = channel;
        channel.Sequencer = this;
    }

    protected abstract Task<AudioData> LoadData(ITrack track);

    protected virtual void OnPlaying(AudioSequencerEventArgs e) => _playing.OnNext(e);

    private async Task PlayTracks(CancellationToken ct)
    {
        IsPlaying = true;
        using var stopOnCancel = ct.Register(Stop);
        try
        {
            foreach (var data in await Task.WhenAll(PlayList.Tracks.Select(LoadData)))
            {
                await TaskHelper.Delay(data.Track.Interval, _stop.Token);
                if (IsStopping)
                {
                    return;
                }

                var end = Channel.Play(data, TimeSpan.Zero, _stop.Token);
                OnPlaying(new AudioSequencerEventArgs(Channel));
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
