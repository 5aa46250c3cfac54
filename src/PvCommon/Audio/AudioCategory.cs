using System.Reactive.Subjects;

namespace PvCommon.Audio;

/// <summary>A group of voices with a volume of its own; two categories are the same only if they are the same object.</summary>
public sealed class AudioCategory(string name, int channels)
{
    private readonly Subject<float> _volumeChanged = new();
    private float _volume = 1;

    public string Name { get; } = name;

    /// <summary>The most voices that sound at once.</summary>
    public int Channels { get; } = channels;

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            _volumeChanged.OnNext(value);
        }
    }

    public IObservable<float> VolumeChanged => _volumeChanged;
}
