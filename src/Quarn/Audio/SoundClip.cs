namespace Quarn;

/// <summary>A sound: short ones lie decoded in memory, long ones are read while they play.</summary>
public abstract class SoundClip(string name, int channels, int sampleRate, int samples)
{
    public string Name { get; } = name;

    public int Channels { get; } = channels;

    public int SampleRate { get; } = sampleRate;

    /// <summary>Samples of each channel.</summary>
    public int Samples { get; } = samples;

    public float Length => (float)Samples / SampleRate;

    /// <summary>A new reader at the start of the sound.</summary>
    public abstract ISoundReader Open();
}
