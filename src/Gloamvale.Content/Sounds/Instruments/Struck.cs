using System.Numerics;
using Gloamvale.Content.Sounds.Synthesis;

namespace Gloamvale.Content.Sounds.Instruments;

/// <summary>A bar, bell, tine or piano string: struck once, it rings with its partials until they die away or are damped.</summary>
internal sealed class Struck(params Partial[] partials) : IInstrument
{
    /// <summary>How loud the hammer itself is.</summary>
    public float Knock { get; init; } = 0.05f;

    /// <summary>How long the sound takes to end once the player lets go; without it, the body rings on.</summary>
    public float? Damper { get; init; }

    /// <summary>How strongly a soft blow dulls the upper partials.</summary>
    public float Softness { get; init; } = 0.5f;

    /// <summary>The greater, the shorter high notes ring.</summary>
    public float Fall { get; init; } = 0.55f;

    public float[] Play(Tone tone)
    {
        var ring = MathF.Pow(440 / tone.Frequency, Fall);
        var audible = partials.Where(partial => partial.Ratio * tone.Frequency < 16000).ToArray();
        var seconds = audible.Max(partial => partial.Seconds) * ring;
        if (Damper is { } damper)
        {
            seconds = Math.Min(seconds, tone.Seconds + damper);
        }

        var sound = new float[Stereo.Samples(seconds)];
        Ring(sound, tone, audible, ring);
        AddKnock(sound, tone);
        End(sound, tone);
        return sound;
    }

    /// <summary>Turns one pointer for each partial, several at a time, and sums their heights.</summary>
    private void Ring(float[] sound, Tone tone, Partial[] audible, float ring)
    {
        var width = Vector<float>.Count;
        var count = (audible.Length + width - 1) / width;
        Span<float> cosines = stackalloc float[count * width], sines = stackalloc float[count * width], starts = stackalloc float[count * width];
        for (var i = 0; i < audible.Length; i++)
        {
            var angle = 2 * MathF.PI * audible[i].Ratio * tone.Frequency / Stereo.Rate;
            var decay = MathF.Pow(10, -3 / (audible[i].Seconds * ring * Stereo.Rate));
            cosines[i] = decay * MathF.Cos(angle);
            sines[i] = decay * MathF.Sin(angle);
            starts[i] = audible[i].Level * MathF.Pow(tone.Force, Softness * MathF.Log2(Math.Max(audible[i].Ratio, 1)));
        }
        for (var group = 0; group < count; group++)
        {
            var cosine = new Vector<float>(cosines[(group * width)..]);
            var sine = new Vector<float>(sines[(group * width)..]);
            var across = new Vector<float>(starts[(group * width)..]);
            var height = Vector<float>.Zero;
            for (var i = 0; i < sound.Length; i++)
            {
                (across, height) = (across * cosine - height * sine, across * sine + height * cosine);
                sound[i] += Vector.Sum(height);
            }
        }
    }

    private void AddKnock(float[] sound, Tone tone)
    {
        if (Knock == 0)
        {
            return;
        }

        var noise = new Noise((uint)tone.Take);
        var wood = new Filter(Math.Clamp(tone.Frequency * 3, 900, 5000), 1.2f);
        var length = Math.Min(sound.Length, Stereo.Samples(0.03));
        for (var i = 0; i < length; i++)
        {
            var left = 1 - (float)i / length;
            sound[i] += Knock * tone.Force * left * left * left * wood.Band(noise.Next()) * 2;
        }
    }

    private void End(float[] sound, Tone tone)
    {
        var fade = Math.Min(sound.Length, Stereo.Samples(Damper ?? 0.02f));
        for (var i = 0; i < fade; i++)
        {
            var left = (float)i / fade;
            sound[^(i + 1)] *= left * left;
        }
    }
}
