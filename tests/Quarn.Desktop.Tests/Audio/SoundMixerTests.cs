/*
 * Checks the samples that the mixer produces for one or more voices: their sum, end, loop, pause
 * and loudness. Ramp supplies clips whose values tell their own position, or one constant level,
 * so expected output can be calculated. Tests start voices with Play and pull samples through the
 * Mix helper, which is what moves time on. At a rate of 1000, one sample is a millisecond.
 */
namespace Quarn.Desktop.Tests.Audio;

public sealed class SoundMixerTests
{
    private const int Rate = 1000;

    private readonly SoundMixer _mixer = new(Rate);

    [Fact]
    public void SoundsAddUpAndEndInTheirOwnTime()
    {
        // Rises by a hundredth with every sample; the other has half the rate, so it lasts twice as long.
        var rise = _mixer.Play(new Ramp(Rate, 20), 0.5f, false);
        var slow = _mixer.Play(new Ramp(Rate / 2, 20), 1, false);

        // The first value comes one sample late, because each one is drawn towards the next.
        var mixed = Mix(20);
        // At i = 19 the faster clip gives 18 * 0.005 = 0.09 and the slower one 8.5 * 0.01 = 0.085,
        // together 0.175.
        for (var i = 0; i < 20; i++)
        {
            Assert.Equal(Math.Max(i - 1, 0) * 0.005f + Math.Max(i * 0.5f - 1, 0) * 0.01f, mixed[i], 0.0001f);
        }

        // After 25 samples the clip of 20 is over, while the one at half the rate needs about 40.
        // After 55 both are.
        Mix(5);
        Assert.False(rise.IsPlaying);
        Assert.True(slow.IsPlaying);
        Mix(30);
        Assert.False(slow.IsPlaying);
        Assert.All(Mix(10), sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void ALoopStartsAgainWithTheVeryNextSample()
    {
        var voice = _mixer.Play(new Ramp(Rate, 7), 1, true);
        var mixed = Mix(50);

        // Leaves out the one late sample; the other 49 are seven full rounds of 0 to 6 without a
        // gap or a repeat at the seam.
        Assert.Equal(Enumerable.Range(0, 49).Select(i => i % 7), mixed.Skip(1).Select(sample => (int)MathF.Round(sample * 100)));
        Assert.True(voice.IsPlaying);
    }

    [Fact]
    public void APauseHoldsEverySoundWhereItIs()
    {
        var voice = _mixer.Play(new Ramp(Rate, 90), 1, false);
        Mix(30);
        var time = voice.Time;
        _mixer.IsPaused = true;

        Assert.All(Mix(500), sample => Assert.Equal(0, sample));
        Assert.True(voice.IsPlaying);
        Assert.Equal(time, voice.Time);

        _mixer.IsPaused = false;
        // Sample 30 counted from 0 is one late, hence 0.29. A pause that let the clip run on would
        // have used up its 90 samples.
        Assert.Equal(0.29f, Mix(1)[0], 0.0001f);
    }

    /// <summary>
    /// A sudden change from 0.5 to 0.1 would be a step of 0.4; neighbours may differ by 0.01 at
    /// most. The clip is long enough not to end by itself, so the silence comes from Stop.
    /// </summary>
    [Fact]
    public void LoudnessSlidesInsteadOfClicking()
    {
        var voice = _mixer.Play(new Ramp(Rate, 100_000, 0.5f), 1, false);
        Mix(10);
        voice.Volume = 0.2f;
        var quieter = Mix(100);
        voice.Stop();
        var fading = Mix(100);

        Assert.Equal(0.1f, quieter[^1], 0.001f);
        Assert.Equal(0, fading[^1], 0.001f);
        float[] all = [.. quieter, .. fading];
        Assert.All(all.Zip(all.Skip(1)), pair => Assert.InRange(MathF.Abs(pair.Second - pair.First), 0, 0.01f));
        Assert.False(voice.IsPlaying);
    }

    /// <summary>The left channel of the next samples; the right one has to be the same.</summary>
    private float[] Mix(int frames)
    {
        // Left and right alternate, so each frame takes two places.
        var buffer = new float[frames * 2];
        _mixer.Mix(buffer);
        Assert.Equal(buffer.Where((_, i) => i % 2 == 0), buffer.Where((_, i) => i % 2 == 1));
        return [.. buffer.Where((_, i) => i % 2 == 0)];
    }

    private sealed class Ramp(int rate, int samples, float? level = null) : SoundClip("ramp", 1, rate, samples)
    {
        public override ISoundReader Open() => new Reader(this, level);

        private sealed class Reader(Ramp clip, float? level) : ISoundReader
        {
            public int Position { get; set; }

            /// <summary>
            /// Returns fewer values than asked for near the end and 0 at the end. Values follow
            /// Position, so after it is set back the ramp starts again from there.
            /// </summary>
            public int Read(Span<float> buffer)
            {
                var count = Math.Min(buffer.Length, clip.Samples - Position);
                for (var i = 0; i < count; i++)
                {
                    buffer[i] = level ?? Position * 0.01f;
                    Position++;
                }

                return count;
            }

            public void Dispose()
            {
            }
        }
    }
}
