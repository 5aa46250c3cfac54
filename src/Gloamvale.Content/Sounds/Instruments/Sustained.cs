/*
 * Builds a held note by reading wave tables at the note's pitch. Play finds or makes a soft and a
 * full table for the frequency, and each player adds its own slightly different reading of them to
 * one buffer. Shape comes last, because it multiplies the tone and breath already there by the
 * attack and release. One noise sequence, seeded by the take, passes by reference through the
 * steps, so their order decides how a take sounds.
 */
using System.Collections.Concurrent;
using Gloamvale.Content.Sounds.Synthesis;

namespace Gloamvale.Content.Sounds.Instruments;

/// <summary>
/// An instrument that holds its notes: wind, bows, voices, an organ. The spectrum gives the strength of each overtone, by
/// its number and its frequency.
/// </summary>
internal sealed class Sustained(Func<int, float, float> spectrum) : IInstrument
{
    private const int TableLength = 2048;
    private static readonly float[] Sine = [.. Enumerable.Range(0, TableLength).Select(i => MathF.Sin(2 * MathF.PI * i / TableLength))];

    /// <summary>
    /// Keyed by frequency, since that decides how many overtones fit. Later notes of the same pitch
    /// share the arrays, so they must not be changed once made.
    /// </summary>
    private readonly ConcurrentDictionary<float, (float[] Soft, float[] Full)> _tables = [];

    public int Players { get; init; } = 1;

    /// <summary>How far the players are apart, in hundredths of a half-tone.</summary>
    public float Detune { get; init; }

    public float Attack { get; init; } = 0.05f;

    public float Release { get; init; } = 0.12f;

    /// <summary>How far the pitch swings, in hundredths of a half-tone.</summary>
    public float Vibrato { get; init; } = 10;

    /// <summary>How much breath or bow is heard beside the tone.</summary>
    public float Breath { get; init; }

    /// <summary>What is left of the strength of the attack while the note is held.</summary>
    public float Hold { get; init; } = 1;

    public bool IsWide => Players > 1;

    public float[] Play(Tone tone)
    {
        var sound = new float[Stereo.Samples(tone.Seconds + Release)];
        var (soft, full) = _tables.GetOrAdd(tone.Frequency, MakeTables);
        var noise = new Noise((uint)tone.Take);
        for (var player = 0; player < Players; player++)
        {
            AddPlayer(sound, tone, soft, full, ref noise);
        }

        if (Breath > 0)
        {
            AddBreath(sound, tone, ref noise);
        }

        Shape(sound, tone);
        return sound;
    }

    private void AddPlayer(float[] sound, Tone tone, float[] soft, float[] full, ref Noise noise)
    {
        const int stretch = 64;
        var phase = Players == 1 ? 0 : noise.NextPart() * TableLength;
        var swing = noise.NextPart() * 2 * MathF.PI;
        var swingSpeed = (5.1f + 0.5f * noise.Next()) * 2 * MathF.PI / Stereo.Rate;
        var offset = Detune * noise.Next();
        // Unrelated waves add up in power: four players at half strength are about as loud as one.
        var gain = 1 / MathF.Sqrt(Players);
        for (var start = 0; start < sound.Length; start += stretch)
        {
            var seconds = (float)start / Stereo.Rate;
            // The swing waits 0.12 seconds, then widens to its full reach by about 0.45 seconds.
            var cents = offset + Vibrato * Math.Clamp((seconds - 0.12f) * 3, 0, 1) * MathF.Sin(swing + swingSpeed * start);
            // The factor is ln 2 / 1200, so 100 cents raise the pitch 1.0595 times. The step
            // counts table entries per sample.
            var step = tone.Frequency * MathF.Exp(cents * 0.00057762265f) * TableLength / Stereo.Rate;
            // A note opens up with its attack.
            var brightness = tone.Force * Math.Clamp(0.35f + seconds / (Attack * 2 + 0.02f), 0, 1);
            foreach (ref var sample in sound.AsSpan(start, Math.Min(stretch, sound.Length - start)))
            {
                var whole = (int)phase;
                var part = phase - whole;
                // The phase stays below TableLength, so the next entry is at most the extra one at
                // the table's end.
                var dark = soft[whole] + (soft[whole + 1] - soft[whole]) * part;
                var bright = full[whole] + (full[whole + 1] - full[whole]) * part;
                sample += gain * (dark + (bright - dark) * brightness);
                phase += step;
                if (phase >= TableLength)
                {
                    phase -= TableLength;
                }
            }
        }
    }

    private void AddBreath(float[] sound, Tone tone, ref Noise noise)
    {
        var mouth = new Filter(Math.Clamp(tone.Frequency * 2, 600, 6000), 0.9f);
        for (var i = 0; i < sound.Length; i++)
        {
            // Most of it comes with the first puff.
            var puff = 0.35f + 1.2f * MathF.Exp(-i / (0.04f * Stereo.Rate));
            sound[i] += Breath * puff * mouth.Band(noise.Next());
        }
    }

    private void Shape(float[] sound, Tone tone)
    {
        var attack = Stereo.Samples(Attack);
        var held = Math.Min(sound.Length, Stereo.Samples(tone.Seconds));
        var release = sound.Length - held;
        for (var i = 0; i < sound.Length; i++)
        {
            // Rises as a quarter sine, then sinks from 1 towards Hold, about 63% of the way in a
            // quarter second.
            var level = i < attack ? MathF.Sin(MathF.PI / 2 * i / attack) : Hold + (1 - Hold) * MathF.Exp(-(i - attack) / (0.25f * Stereo.Rate));
            if (i >= held)
            {
                // Multiplies the level of the moment, so a note let go during its attack fades
                // without a jump.
                var left = 1 - (float)(i - held) / release;
                level *= left * left * (3 - 2 * left);
            }
            sound[i] *= level;
        }
    }

    private (float[] Soft, float[] Full) MakeTables(float frequency)
    {
        var (soft, full) = (new float[TableLength + 1], new float[TableLength + 1]);
        // At 440 Hz, 31 overtones fit below 14000. The second limit matters only under about 27
        // Hz.
        for (var number = 1; number * frequency < 14000 && number < TableLength / 4; number++)
        {
            var strength = spectrum(number, number * frequency);
            // Higher overtones lose more in the soft table: number 2 keeps 74%, number 11 only
            // 22%.
            var dimmed = strength / (1 + (number - 1) * 0.35f);
            // Scattered phases keep the wave from peaking.
            var phase = number * number * 229;
            // The extra last entry equals the first, so that reading between entries works across
            // the seam.
            for (var i = 0; i <= TableLength; i++)
            {
                var height = Sine[(phase + number * i) % TableLength];
                soft[i] += dimmed * height;
                full[i] += strength * height;
            }
        }
        // Both are divided by the full table's peak, which keeps their strengths in proportion.
        var loudest = Stereo.Peak(full);
        for (var i = 0; i <= TableLength; i++)
        {
            (soft[i], full[i]) = (soft[i] / loudest, full[i] / loudest);
        }

        return (soft, full);
    }
}
