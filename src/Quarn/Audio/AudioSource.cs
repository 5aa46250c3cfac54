namespace Quarn;

/// <summary>Plays one clip at a time. It stops with its object.</summary>
public sealed class AudioSource : QuarnBehaviour
{
    private ISoundVoice? _voice;

    public SoundClip? Clip
    {
        get;
        set
        {
            if (field != value)
            {
                Stop();
                field = value;
            }
        }
    }

    public float Volume
    {
        get;
        set
        {
            field = value;
            _voice?.Volume = value;
        }
    }

    = 1;

    /// <summary>Counts from the next <see cref="Play"/> on.</summary>
    public bool Loop { get; set; }

    /// <summary>Seconds from the start of the clip; setting it goes on playing from there.</summary>
    public float Time
    {
        get => _voice?.Time ?? 0;
        set => _voice?.Time = value;
    }

    /// <summary>True until the clip has ended or was stopped, however long the program pauses meanwhile.</summary>
    public bool IsPlaying => _voice is { IsPlaying: true };

    /// <summary>Starts the clip at its beginning.</summary>
    public void Play()
    {
        Stop();
        if (Clip is not null && !IsDestroyed)
        {
            _voice = Sound.Device.Play(Clip, Volume, Loop);
        }
    }

    public void Stop()
    {
        _voice?.Stop();
        _voice = null;
    }

    protected override void OnDestroy() => Stop();
}
