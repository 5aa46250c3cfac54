/*
 * Decodes a real Vorbis file and compares it with the tones it was made from, across the loop's
 * seam and after a jump. ReadToEnd gathers the interleaved samples, left before right, while
 * lengths and positions count each moment once for both channels.
 */
namespace Quarn.Tests.Audio;

public sealed class VorbisClipTests
{
    /// <summary>Six seconds of two pure tones: 441 Hz on the left, 882 Hz on the right.</summary>
    private readonly VorbisClip _clip = new("loop", File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Audio", "loop.ogg")));

    [Fact]
    public void ALoopGoesOnWithoutAGapOrAJolt()
    {
        Assert.Equal((2, 44100, 264600), (_clip.Channels, _clip.SampleRate, _clip.Samples));
        using var reader = _clip.Open();
        // Two channels, two rounds.
        var samples = new float[2 * 2 * 264600];
        var first = ReadToEnd(reader, samples);
        Assert.Equal(2 * 264600, first);
        reader.Position = 0;
        Assert.Equal(2 * 264600, ReadToEnd(reader, samples.AsSpan(first)));

        // The sines run on over the seam without restarting. That works since 264600 is a multiple
        // of both periods, 100 and 50 samples, so a gap would shift the second round.
        for (var i = 0; i < samples.Length / 2; i++)
        {
            Assert.InRange(samples[2 * i] - 0.5f * MathF.Sin(i * MathF.Tau / 100), -0.08f, 0.08f);
            Assert.InRange(samples[2 * i + 1] - 0.25f * MathF.Sin(i * MathF.Tau / 50), -0.08f, 0.08f);
        }
    }

    [Fact]
    public void ReadingCanGoOnFromAnyMoment()
    {
        using var reader = _clip.Open();
        reader.Position = 200_000;

        // The decoder finds a moment again to about a hundredth of a second.
        Assert.InRange(ReadToEnd(reader, new float[2 * 264600]) / 2, 64600 - 500, 64600 + 500);
    }

    /// <summary>
    /// Read may give fewer samples than asked for, so it is repeated until it gives none or the
    /// buffer is full.
    /// </summary>
    private static int ReadToEnd(ISoundReader reader, Span<float> samples)
    {
        var filled = 0;
        while (filled < samples.Length && reader.Read(samples[filled..]) is > 0 and var count)
        {
            filled += count;
        }

        return filled;
    }
}
