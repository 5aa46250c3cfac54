/*
 * Measures loudness from the power of a filtered signal. Energies weights both channels and sums
 * their squares per hundredth of a second, Blocks averages these over overlapping windows, and
 * OfMusic and OfEffect choose which windows count.
 */
using System.Runtime.Intrinsics;

namespace Gloamvale.Content.Sounds.Synthesis;

/// <summary>How loud a sound seems, in decibels below full scale (K-weighted, after ITU-R BS.1770).</summary>
internal static class Loudness
{
    private const double Silence = -70;
    private const int Hundredth = Stereo.Rate / 100;

    /// <summary>Of a whole piece, leaving out its pauses.</summary>
    public static double OfMusic(Stereo sound)
    {
        // Windows of 0.4 seconds, a tenth apart; those at or below -70 are dropped so that silence
        // cannot pull the average down.
        var blocks = Blocks(sound, 40, 10).Where(power => Decibels(power) > Silence).ToList();
        if (blocks.Count == 0)
        {
            return double.NegativeInfinity;
        }

        // The second gate lies 10 dB under the average of what is left. Averages are taken of
        // powers, not of decibels.
        var gate = Decibels(blocks.Average()) - 10;
        return Decibels(blocks.Where(power => Decibels(power) > gate).Average());
    }

    /// <summary>Of the loudest moment, as long as the ear needs to take in a sound.</summary>
    public static double OfEffect(Stereo sound) => Decibels(Blocks(sound, 15, 1).Max());

    /// <summary>
    /// The tiny addend keeps the logarithm finite: zero power gives about -120.7.
    /// </summary>
    private static double Decibels(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    /// <summary>The mean power of overlapping stretches, in hundredths of a second; a shorter sound ends in silence.</summary>
    private static IEnumerable<double> Blocks(Stereo sound, int length, int step)
    {
        var energies = Energies(sound);
        // The first window always comes, even if the sound is shorter. It is still divided by the
        // full length: 5 hundredths in a window of 15 count a third, 4.8 dB less.
        for (var start = 0; start == 0 || start + length <= energies.Length; start += step)
        {
            yield return energies.Skip(start).Take(length).Sum() / (length * Hundredth);
        }
    }

    private static double[] Energies(Stereo sound)
    {
        // Made once for the whole sound, because the filters' memory must carry over from one
        // hundredth to the next.
        var (head, rumble) = (HeadShelf(), RumbleCut());
        var energies = new double[(sound.Length + Hundredth - 1) / Hundredth];
        for (var block = 0; block < energies.Length; block++)
        {
            var start = block * Hundredth;
            var length = Math.Min(Hundredth, sound.Length - start);
            var left = sound.Left.AsSpan(start, length);
            var right = sound.Right.AsSpan(start, length);
            var energy = Vector128<double>.Zero;
            for (var i = 0; i < length; i++)
            {
                var weighted = rumble.Next(head.Next(Vector128.Create((double)left[i], right[i])));
                energy += weighted * weighted;
            }
            // The channels are added, not averaged: the same signal on both sides measures 3 dB
            // more than on one.
            energies[block] = Vector128.Sum(energy);
        }
        return energies;
    }

    private static Biquad HeadShelf()
    {
        const double q = 0.7071752369554196;
        var k = Math.Tan(Math.PI * 1681.974450955533 / Stereo.Rate);
        var high = Math.Pow(10, 3.999843853973347 / 20);
        var middle = Math.Pow(high, 0.4996667741545416);
        var a0 = 1 + k / q + k * k;
        // Leaves the lowest frequencies as they are and lifts the highest by about 4 dB. Biquad
        // takes no a0, so the terms are divided by it here.
        return new Biquad((high + middle * k / q + k * k) / a0, 2 * (k * k - high) / a0, (high - middle * k / q + k * k) / a0,
            2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
    }

    private static Biquad RumbleCut()
    {
        const double q = 0.5003270373238773;
        var k = Math.Tan(Math.PI * 38.13547087602444 / Stereo.Rate);
        var a0 = 1 + k / q + k * k;
        // The first three terms sum to zero, so a constant offset adds nothing once the filter has
        // settled.
        return new Biquad(1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
    }
}
