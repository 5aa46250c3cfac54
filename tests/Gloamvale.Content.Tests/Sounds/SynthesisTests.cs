using Gloamvale.Content.Sounds.Files;
using Gloamvale.Content.Sounds.Instruments;
using Gloamvale.Content.Sounds.Synthesis;
using Gloamvale.Content.Sounds.Tunes;
using NVorbis;

namespace Gloamvale.Content.Tests.Sounds;

public sealed class SynthesisTests
{
    public static TheoryData<string> Instruments => [.. Orchestra.Instruments.Keys];

    [Theory]
    [MemberData(nameof(Instruments))]
    public void InstrumentsPlayInTune(string name)
    {
        foreach (var frequency in new[] { 110f, 440, 1318.5f })
        {
            var sound = Orchestra.Instruments[name].Play(new Tone(frequency, 0.5f, 0.8f, 1));

            // How far the phase of the fundamental drifts from one stretch to a later one.
            var (early, late) = (Phase(sound, frequency, 0.06), Phase(sound, frequency, 0.16));
            var drift = Math.IEEERemainder(late - early, 2 * Math.PI) / (2 * Math.PI * 0.1);
            Assert.InRange(1200 * Math.Log2(1 + drift / frequency), -25, 25);
        }
    }

    /// <summary>The reference tone of the standard: full scale on both sides is 0, and low notes count for less.</summary>
    [Theory]
    [InlineData(997, 1, 0)]
    [InlineData(997, 0.1, -20)]
    [InlineData(38, 1, -6.7)]
    public void LoudnessFollowsTheStandard(double frequency, double height, double expected)
    {
        var sound = new Stereo(Stereo.Rate * 2);
        for (var i = 0; i < sound.Length; i++)
        {
            sound.Left[i] = sound.Right[i] = (float)(height * Math.Sin(2 * Math.PI * frequency * i / Stereo.Rate));
        }

        Assert.Equal(expected, Loudness.OfMusic(sound), 0.3);
    }

    /// <summary>The last chord rings on into the first notes, and its length is no round number of anything.</summary>
    [Fact]
    public void ALoopClosesAfterItWasCompressed()
    {
        var tune = TuneReader.Read("test.tune", "tempo 118\npart p harp\nsection A\nchords C | G7\np CE GC' EG CE | (G,DF) - B D\nplay A p", new HashSet<string> { "harp" });
        var loop = new TuneRenderer(tune, name => Orchestra.Instruments[name]).Render();
        loop.Scale(0.5f / loop.Peak());

        var decoded = Decode(VorbisFile.Write(loop));

        Assert.Equal(loop.Length, decoded.Length);
        var usual = Error(loop.Left, decoded, 0, loop.Length);
        Assert.True(usual < 0.02, $"The copy is off by {usual}.");
        Assert.InRange(Error(loop.Left, decoded, -300, 300), 0, 3 * usual);
        Assert.True(Stereo.Peak(loop.Left.AsSpan(^300..)) > 0.01f, "Nothing rings over the end.");
    }

    private static double Phase(float[] sound, double frequency, double start)
    {
        var (first, length) = (Stereo.Samples(start), Stereo.Samples(0.05));
        double across = 0, up = 0;
        for (var i = first; i < first + length; i++)
        {
            var angle = 2 * Math.PI * frequency * i / Stereo.Rate;
            var window = 1 - Math.Cos(2 * Math.PI * (i - first) / length);
            across += sound[i] * window * Math.Cos(angle);
            up -= sound[i] * window * Math.Sin(angle);
        }
        return Math.Atan2(up, across);
    }

    private static float[] Decode(byte[] file)
    {
        using var reader = new VorbisReader(new MemoryStream(file));
        var left = new List<float>();
        var buffer = new float[4096];
        for (int read; (read = reader.ReadSamples(buffer, 0, buffer.Length)) > 0;)
        {
            for (var i = 0; i < read; i += 2)
            {
                left.Add(buffer[i]);
            }
        }

        return [.. left];
    }

    private static double Error(float[] expected, float[] actual, int from, int to) =>
        Math.Sqrt(Enumerable.Range(from, to - from).Average(i =>
        {
            var place = (i + expected.Length) % expected.Length;
            return Math.Pow(expected[place] - actual[place], 2);
        }));
}
