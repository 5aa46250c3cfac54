using Gloamvale.Content.Sounds.Synthesis;

namespace Gloamvale.Content.Sounds.Instruments;

/// <summary>A plucked string: its first shape runs back and forth and loses a little brightness on each turn.</summary>
internal sealed class Plucked : IInstrument
{
    /// <summary>Until the A above middle C is silent; lower strings ring longer.</summary>
    public float Seconds { get; init; } = 2.5f;

    /// <summary>How soon the brightness of a low A goes, from 0 to 1; the filter acts once a turn, so high notes need less.</summary>
    public float Dullness { get; init; } = 0.35f;

    /// <summary>The highest frequency that a full pluck sets going.</summary>
    public float Brightness { get; init; } = 6000;

    /// <summary>Where the finger is: half the string sounds hollow, near the end sounds thin.</summary>
    public float Place { get; init; } = 0.2f;

    /// <summary>How soon the sound ends once the player lets go.</summary>
    public float Damper { get; init; } = 0.25f;

    /// <summary>Whether the string rings on when the player lets go.</summary>
    public bool RingsOn { get; init; }

    public float[] Play(Tone tone)
    {
        var ring = Seconds * MathF.Pow(440 / tone.Frequency, 0.5f);
        var seconds = RingsOn ? ring : Math.Min(ring, tone.Seconds + Damper);
        var sound = new float[Stereo.Samples(seconds)];
        var period = Stereo.Rate / tone.Frequency;
        // The dulling filter delays the wave a little; the string is shorter by as much.
        var dullness = Math.Min(Dullness * MathF.Pow(110 / tone.Frequency, 0.6f), 0.7f);
        var turn = 2 * MathF.PI / period;
        var late = MathF.Atan2(dullness * MathF.Sin(turn), 1 - dullness * MathF.Cos(turn)) / turn;
        var length = (int)(period - late - 0.3f);
        var rest = period - late - length;
        var tuning = (1 - rest) / (1 + rest);
        var loss = MathF.Pow(10, -3 * period / (ring * Stereo.Rate));

        var line = Pluck(length, tone);
        float dulled = 0, before = 0, tuned = 0;
        var place = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var wave = line[place];
            sound[i] = wave;
            dulled = wave * (1 - dullness) + dulled * dullness;
            tuned = tuning * (dulled - tuned) + before;
            before = dulled;
            line[place] = tuned * loss;
            if (++place == length)
            {
                place = 0;
            }
        }
        End(sound);
        return sound;
    }

    private float[] Pluck(int length, Tone tone)
    {
        var line = new float[length];
        var noise = new Noise((uint)tone.Take + 7);
        var pushed = Math.Clamp((int)(length * Place), 1, length - 1);
        for (var i = 0; i < length; i++)
        {
            line[i] = (i < pushed ? 1f / pushed : -1f / (length - pushed)) * length * 0.25f + noise.Next() * 0.12f;
        }

        var soft = new Filter(Math.Max(Brightness * tone.Force, tone.Frequency * 2), 0.6f);
        // Once round to settle, once to keep: the string is a ring.
        foreach (var sample in line)
        {
            soft.Low(sample);
        }

        for (var i = 0; i < length; i++)
        {
            line[i] = soft.Low(line[i]);
        }
        // A shift of the whole string would only fade, never sound.
        var shift = line.Average();
        return [.. line.Select(height => height - shift)];
    }

    private void End(float[] sound)
    {
        var start = Math.Min(sound.Length, 40);
        for (var i = 0; i < start; i++)
        {
            sound[i] *= (float)i / start;
        }

        var fade = Math.Min(sound.Length, Stereo.Samples(Damper));
        for (var i = 0; i < fade; i++)
        {
            var left = (float)i / fade;
            sound[^(i + 1)] *= left * left;
        }
    }
}
