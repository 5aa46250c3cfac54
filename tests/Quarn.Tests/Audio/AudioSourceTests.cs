/*
 * Checks when an AudioSource counts as playing, using a silent device and the time of the frame
 * loop instead of real sound. Wait turns seconds into steps, and the nested Clip has a length but
 * no samples. The device is static, so it is replaced before and after each test.
 */
namespace Quarn.Tests.Audio;

public sealed class AudioSourceTests : IDisposable
{
    private readonly FrameLoop _loop = new();
    private readonly AudioSource _source = new QuarnObject("music").AddComponent<AudioSource>();

    public AudioSourceTests() => Sound.Device = new SilentDevice();

    public void Dispose() => Sound.Device = new SilentDevice();

    [Fact]
    public void ASoundEndsWhenItsLengthHasPassedAndALoopNever()
    {
        _source.Clip = new Clip(0.5f);
        _source.Play();
        Wait(0.4f);
        Assert.True(_source.IsPlaying);
        Assert.Equal(0.4f, _source.Time, 0.001f);

        // Moved back to 0.1, the sound is at 0.4 after the next wait and reaches its end at 0.5
        // after the last.
        _source.Time = 0.1f;
        Wait(0.3f);
        Assert.True(_source.IsPlaying);
        Wait(0.1f);
        Assert.False(_source.IsPlaying);

        _source.Loop = true;
        _source.Play();
        // 120 rounds of half a second fill 60 seconds, which leaves 0.2.
        Wait(60.2f);
        Assert.True(_source.IsPlaying);
        Assert.Equal(0.2f, _source.Time, 0.001f);
    }

    [Fact]
    public void ASoundStopsWithItsClipOrItsObject()
    {
        _source.Clip = new Clip(10);
        _source.Play();
        _source.Clip = null;
        Assert.False(_source.IsPlaying);

        _source.Clip = new Clip(10);
        _source.Play();
        _source.Object.Destroy();
        Assert.False(_source.IsPlaying);
        _source.Play();
        Assert.False(_source.IsPlaying);
    }

    /// <summary>
    /// Rounds, because a cast alone would lose a step when the product falls just below a whole
    /// number.
    /// </summary>
    private void Wait(float seconds) => _loop.Step((int)MathF.Round(seconds * Time.StepsPerSecond));

    private sealed class Clip(float length) : SoundClip("clip", 1, 1000, (int)(length * 1000))
    {
        public override ISoundReader Open() => throw new InvalidOperationException("The silent device reads no samples.");
    }
}
