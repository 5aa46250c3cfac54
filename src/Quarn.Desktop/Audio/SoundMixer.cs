namespace Quarn.Desktop;

/// <summary>Adds all playing sounds up to one stereo stream, which another thread fetches.</summary>
internal sealed class SoundMixer(int sampleRate) : ISoundDevice
{
    private readonly Lock _lock = new();
    private readonly List<MixedVoice> _voices = [];

    /// <summary>Silence that holds every sound where it is.</summary>
    public bool IsPaused { get; set; }

    public ISoundVoice Play(SoundClip clip, float volume, bool isLooped)
    {
        var voice = new MixedVoice(_lock, clip, volume, isLooped, sampleRate);
        lock (_lock)
        {
            _voices.Add(voice);
        }

        return voice;
    }

    /// <summary>Fills the buffer with the next samples, left and right in turn.</summary>
    public void Mix(Span<float> buffer)
    {
        buffer.Clear();
        if (IsPaused)
        {
            return;
        }

        lock (_lock)
        {
            for (var i = _voices.Count - 1; i >= 0; i--)
            {
                if (!_voices[i].Add(buffer))
                {
                    _voices.RemoveAt(i);
                }
            }
        }

        foreach (ref var sample in buffer)
        {
            sample = Math.Clamp(sample, -1, 1);
        }
    }
}
