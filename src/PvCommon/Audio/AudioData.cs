using System.Reactive.Subjects;

namespace PvCommon.Audio;

/// <summary>The loaded sound of a track.</summary>
public abstract class AudioData(ITrack track)
{
    private readonly Subject<Null?> _initialized = new();

    public ITrack Track => track;

    /// <summary>Ends, without a value, when the sound can be played.</summary>
    public IObservable<Null?> Initialized => _initialized;

    public abstract TimeSpan Length { get; }

    public abstract int Channels { get; }

    /// <summary>How many each channel has.</summary>
    public abstract int Samples { get; }

    protected virtual void OnInitialized() => _initialized.OnCompleted();
}
