/*
 * Collects sounds into two channels that are read as a loop. Both Add overloads go through AddTo,
 * which adds to the samples already there and wraps at the channel's end, so sounds can overlap
 * and a long tail rings on at the start. Scale changes the samples in place, and Peak takes the
 * louder of both channels.
 */
namespace Gloamvale.Content.Sounds.Synthesis;

/// <summary>Two channels of samples that form a ring: what runs past the end goes on at the start.</summary>
internal sealed class Stereo(int length)
{
    public const int Rate = 44100;

    public float[] Left { get; } = new float[length];

    public float[] Right { get; } = new float[length];

    public int Length => Left.Length;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>Mixes a sound in; it stands between -1, the left, and 1, the right.</summary>
    public void Add(ReadOnlySpan<float> sound, int start, float gain, float pan = 0)
    {
        // Pan from -1 to 1 becomes an angle from 0 to 90 degrees, so the squares of both gains
        // keep one sum. In the middle each channel gets gain itself, as √2 · cos 45° is 1.
        var angle = (pan + 1) * MathF.PI / 4;
        AddTo(Left, sound, start, gain * MathF.Sqrt(2) * MathF.Cos(angle));
        AddTo(Right, sound, start, gain * MathF.Sqrt(2) * MathF.Sin(angle));
    }

    public void Add(Stereo other, float gain)
    {
        AddTo(Left, other.Left, 0, gain);
        AddTo(Right, other.Right, 0, gain);
    }

    public void Scale(float gain)
    {
        foreach (ref var sample in Left.AsSpan())
        {
            sample *= gain;
        }

        foreach (ref var sample in Right.AsSpan())
        {
            sample *= gain;
        }
    }

    public float Peak() => Math.Max(Peak(Left), Peak(Right));

    public static float Peak(ReadOnlySpan<float> samples)
    {
        var peak = 0f;
        foreach (var sample in samples)
        {
            peak = Math.Max(peak, Math.Abs(sample));
        }

        return peak;
    }

    public static void AddTo(float[] channel, ReadOnlySpan<float> sound, int start, float gain)
    {
        // The remainder keeps the sign of start, so the length is added once more: -3 in a channel
        // of 10 gives 7.
        var place = ((start % channel.Length) + channel.Length) % channel.Length;
        foreach (var sample in sound)
        {
            channel[place] += sample * gain;
            if (++place == channel.Length)
            {
                place = 0;
            }
        }
    }
}
