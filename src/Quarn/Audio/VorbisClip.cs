/*
 * Plays an Ogg Vorbis file held in memory through one of two readers, which Open chooses. The
 * first Open of a clip of up to five seconds streams it and starts decoding it in the background;
 * once that task has succeeded, later calls read the finished array. Each reader keeps its own
 * position, but they share the file's bytes or the decoded samples, so neither may be changed.
 */
using NVorbis;

namespace Quarn;

/// <summary>A sound in an Ogg Vorbis file. It is decoded while it plays; short ones are kept for the next time.</summary>
public sealed class VorbisClip : SoundClip
{
    private const float LongestInMemory = 5;

    private readonly byte[] _file;
    private Task<float[]>? _decoded;

    public VorbisClip(string name, byte[] file)
        : this(name, file, new VorbisReader(new MemoryStream(file)))
    {
    }

    private VorbisClip(string name, byte[] file, VorbisReader reader)
        : base(name, reader.Channels, reader.SampleRate, (int)reader.TotalSamples)
    {
        // This reader only supplied the numbers for the base constructor; each streaming playback
        // opens another.
        reader.Dispose();
        _file = file;
    }

    public override ISoundReader Open()
    {
        if (_decoded is { IsCompletedSuccessfully: true })
        {
            return new MemoryReader(_decoded.Result, Channels);
        }

        // Decoding the whole sound here would hold up the frame that starts it.
        if (Length <= LongestInMemory)
        {
            // A failed task stays in the field, so decoding isn't tried again and Open goes on
            // streaming.
            _decoded ??= Task.Run(Decode);
        }

        return new StreamReader(_file);
    }

    private float[] Decode()
    {
        using var reader = new StreamReader(_file);
        var samples = new float[Samples * Channels];
        var filled = 0;
        // One read may give less than was asked for. If the sound ends early, the rest stays zero,
        // which is silence.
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
            // Positions count samples of each channel, the array holds them interleaved: in
            // stereo, position 100 is index 200.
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
