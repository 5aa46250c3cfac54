/*
 * Makes the samples of a single note, from a wave computed here or from an instrument of the
 * Orchestra, then filters it and last of all drives it. Wave adds up the phase sample by sample,
 * Height turns it into a wave and Strength shapes its loudness. Moving values are looked up only
 * every Stretch samples to save work. The peak is left as it comes, since EffectRenderer scales
 * each note afterwards.
 */
using Gloamvale.Content.Sounds.Instruments;
using Gloamvale.Content.Sounds.Synthesis;

namespace Gloamvale.Content.Sounds.Effects;

/// <summary>Plays one pitch of a layer.</summary>
internal static class LayerVoice
{
    /// <summary>Samples between two looks at a moving value.</summary>
    private const int Stretch = 32;

    public static float[] Play(Layer layer, Sweep pitch, float raised, int take)
    {
        // An instrument plays one steady pitch, so only the first point of a sweep counts for it.
        var sound = Waves.Contains(layer.Source)
            ? Wave(layer, pitch, raised, take)
            : Note(layer, pitch.At(0) * raised, take);
        Filter(layer, sound);
        if (layer.Drive > 0)
        {
            Push(sound, layer.Drive);
        }

        return sound;
    }

    public static IReadOnlySet<string> Waves { get; } = new HashSet<string> { "sine", "triangle", "square", "saw", "noise", "crackle" };

    /// <summary>An effect must not ring for long after it is over, so the instrument is damped.</summary>
    private static float[] Note(Layer layer, float frequency, int take)
    {
        var sound = Orchestra.Instruments[layer.Source].Play(new Tone(frequency, layer.Seconds, 0.85f, take));
        var held = Stereo.Samples(layer.Seconds);
        var damper = Stereo.Samples(0.7);
        for (var i = held; i < sound.Length; i++)
        {
            // Squared, the fade starts fast and ends softly: 0.35 seconds after the held time a
            // quarter is left, and after 0.7 seconds nothing.
            var left = Math.Max(0, 1 - (float)(i - held) / damper);
            sound[i] *= left * left;
        }
        return sound;
    }

    private static float[] Wave(Layer layer, Sweep pitch, float raised, int take)
    {
        var sound = new float[Stereo.Samples(layer.Seconds)];
        // The seed depends on the note's number, so that repeated notes do not all get the same
        // noise, yet a new build gets the same seeds.
        var noise = new Noise((uint)(take * 31 + layer.Source.Length));
        double phase = 0, second = 0;
        float step = 0, depth = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var part = (float)i / sound.Length;
            if (i % Stretch == 0)
            {
                var swing = layer.Wobble.Depth * MathF.Sin(2 * MathF.PI * layer.Wobble.Speed * i / Stereo.Rate);
                // The share of a full wave that passes in one sample; 12 half-tones of swing
                // double it.
                step = pitch.At(part) * raised * MathF.Pow(2, swing / 12) / Stereo.Rate;
                // The bend dies away towards the end of the note. Phases count whole waves, not
                // radians, hence the division by 2 pi.
                depth = layer.Metal.Depth * (1 - part) / (2 * MathF.PI);
            }
            phase = (phase + step) % 1;
            second = (second + step * layer.Metal.Ratio) % 1;
            var bent = phase + depth * Math.Sin(2 * Math.PI * second);
            // The bend can push the phase below 0 or past 1, and Floor brings it back: -0.2
            // becomes 0.8, where % would keep the minus sign.
            sound[i] = Height(layer.Source, (float)(bent - Math.Floor(bent)), step, ref noise) * Strength(layer, i, sound.Length);
        }
        return sound;
    }

    /// <summary>
    /// A square jumps twice in a wave, up at 0 and down at 0.5, so it needs two corners with
    /// opposite signs. For a crackle step is the threshold for a click, so a higher pitch crackles
    /// more densely.
    /// </summary>
    private static float Height(string source, float phase, float step, ref Noise noise) => source switch
    {
        "sine" => MathF.Sin(2 * MathF.PI * phase),
        "triangle" => 1 - 4 * MathF.Abs(phase - 0.5f),
        "square" => (phase < 0.5f ? 1 : -1) + Corner(phase, step) - Corner((phase + 0.5f) % 1, step),
        "saw" => 2 * phase - 1 - Corner(phase, step),
        "crackle" => noise.NextPart() < step ? noise.Next() : 0,
        _ => noise.Next(),
    };

    /// <summary>Rounds a jump of the wave, which would otherwise sound gritty.</summary>
    private static float Corner(float phase, float step)
    {
        // Only the samples within one step of the jump change. With step 0.02 and phase 0.01,
        // after is 0.5 and the result -0.25, which lifts a saw from -0.98 to -0.73.
        if (phase < step)
        {
            var after = phase / step;
            return after + after - after * after - 1;
        }
        if (phase > 1 - step)
        {
            var before = (phase - 1) / step;
            return before * before + before + before + 1;
        }
        return 0;
    }

    private static float Strength(Layer layer, int sample, int length)
    {
        var seconds = (float)sample / Stereo.Rate;
        var part = (float)sample / length;
        var attack = Math.Min(1, seconds / layer.Attack);
        // Falls to about 0.011 at the end. With hold at 0.5, three quarters through leaves
        // exp(-2.25), about 0.11. A hold of 1 never reaches the division by zero, as part stays
        // below 1.
        var decay = part < layer.Hold ? 1 : MathF.Exp(-4.5f * (part - layer.Hold) / (1 - layer.Hold));
        // The last 15 percent run down to exactly 0, because the decay alone would stop with a
        // click.
        var end = Math.Min(1, (length - 1 - sample) / (0.15f * length));
        // Starts at full strength and dips by the depth: 0.5 swings between 1 and 0.5.
        var tremble = 1 - layer.Tremble.Depth * (0.5f - 0.5f * MathF.Cos(2 * MathF.PI * layer.Tremble.Speed * seconds));
        return attack * decay * end * tremble;
    }

    /// <summary>
    /// Filters that are set work one after the other, each on the result of the one before.
    /// </summary>
    private static void Filter(Layer layer, float[] sound)
    {
        if (layer.LowPass is { } low)
        {
            Filter(sound, low, layer.Resonance, (ref Filter filter, float sample) => filter.Low(sample));
        }

        if (layer.HighPass is { } high)
        {
            Filter(sound, high, layer.Resonance, (ref Filter filter, float sample) => filter.High(sample));
        }

        if (layer.BandPass is { } band)
        {
            Filter(sound, band, layer.Resonance, (ref Filter filter, float sample) => filter.Band(sample));
        }
    }

    private static void Filter(float[] sound, Sweep frequency, float resonance, Pass pass)
    {
        var filter = new Filter(frequency.At(0), resonance);
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % Stretch == 0)
            {
                filter.Tune(frequency.At((float)i / sound.Length), resonance);
            }

            sound[i] = pass(ref filter, sound[i]);
        }
    }

    private static void Push(float[] sound, float drive)
    {
        foreach (ref var sample in sound.AsSpan())
        {
            // Keeps samples between -1 and 1 and flattens the peaks: with drive 3, 0.5 becomes
            // tanh(1.5), about 0.91.
            sample = MathF.Tanh(sample * drive);
        }
    }

    /// <summary>
    /// By ref, so that each call works on the caller's own filter and not on a copy.
    /// </summary>
    private delegate float Pass(ref Filter filter, float sample);
}
