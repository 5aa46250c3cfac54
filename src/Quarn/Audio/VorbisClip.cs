using NVorbis;

namespace Quarn;

/// <summary>A sound in an Ogg Vorbis file. Short ones are decoded once, at their first use; long ones each time, while they play.</summary>
public sealed class VorbisClip : SoundClip
{
    private const float LongestInMemory = 5;

    private readonly byte[] _file;
    private readonly Lazy<float[]>? _decoded;

    public VorbisClip(string name, byte[] file)
        : this(name, file, new VorbisReader(new MemoryStream(file)))
    {
    }

    private VorbisClip(string name, byte[] file, VorbisReader reader)
        : base(name, reader.Channels, reader.SampleRate, (int)reader.TotalSamples)
    {
        reader.Dispose();
        _file = file;
        _decoded = Length <= LongestInMemory ? new Lazy<float[]>(Decode) : null;
    }

    public override ISoundReader Open() => _decoded is null ? new StreamReader(_file) : new MemoryReader(_decoded.Value, Channels);

    private float[] Decode()
    {
        using var reader = new StreamReader(_file);
        var samples = new float[Samples * Channels];
        var filled = 0;
        while (filled < samples.Length && reader.Read(samples.AsSpan(filled)) is > 0 and var count)
        {
            filled += count;
        }

        return samples;
    }

    private sealed class StreamReader(byte[] file) : ISoundReader
    {
        private readonly VorbisReader _reader = new(new MemoryStream(file));

        public int Position
        {
            get => (int)_reader.SamplePosition;
            set => _reader.SamplePosition = value;
        }

        public int Read(Span<float> buffer) => _reader.ReadSamples(buffer);

        public void Dispose() => _reader.Dispose();
    }

    private sealed class MemoryReader(float[] samples, int channels) : ISoundReader
    {
        private int _next;

        public int Position
        {
            get => _next / channels;
            set => _next = value * channels;
        }

        public int Read(Span<float> buffer)
        {
            var count = Math.Min(buffer.Length, samples.Length - _next);
            samples.AsSpan(_next, count).CopyTo(buffer);
            _next += count;
            return count;
        }

        public void Dispose()
        {
        }
    }
}
