using Quarn;

namespace PvCommon.Tests.Audio;

/// <summary>Keeps time like the silent device, and knows what could be heard now.</summary>
internal sealed class RecordingDevice : ISoundDevice
{
    private readonly SilentDevice _silence = new();
    private readonly List<(string Name, Voice Voice)> _voices = [];

    /// <summary>The sounds in the order of their starts, such as "bell 0.5": half a second of it has played.</summary>
    public string Audible => string.Join(", ", Playing.Select(sound => FormattableString.Invariant($"{sound.Name} {sound.Voice.Time:0.0}")));

    public int Count => Playing.Count();

    private IEnumerable<(string Name, Voice Voice)> Playing => _voices.Where(sound => sound.Voice.IsPlaying);

    public float VolumeOf(string name) => Playing.Single(sound => sound.Name == name).Voice.Volume;

    public ISoundVoice Play(SoundClip clip, float volume, bool isLooped)
    {
        var voice = new Voice(_silence.Play(clip, volume, isLooped)) { Volume = volume };
        _voices.Add((clip.Name, voice));
        return voice;
    }

    private sealed class Voice(ISoundVoice silence) : ISoundVoice
    {
        public float Volume { get; set; }

        public float Time
        {
            get => silence.Time;
            set => silence.Time = value;
        }

        public bool IsPlaying => silence.IsPlaying;

        public void Stop() => silence.Stop();
    }
}
