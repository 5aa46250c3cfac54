namespace Gloamvale.Content.Sounds.Synthesis;

/// <summary>Lets a second, slightly wandering copy play along, differently on each side.</summary>
internal static class Chorus
{
    private const float Depth = 0.0022f;
    private const float Delay = 0.011f;

    public static void Apply(Stereo ring)
    {
        // Whole turns in the length of the sound, so that a loop closes.
        var turns = Math.Max(1, Math.Round(0.6 * ring.Length / Stereo.Rate));
        Apply(ring.Left, turns, 0);
        Apply(ring.Right, turns, Math.PI / 2);
    }

    private static void Apply(float[] channel, double turns, double phase)
    {
        var source = channel.ToArray();
        for (var i = 0; i < channel.Length; i++)
        {
            var late = (Delay + Depth * Math.Sin(2 * Math.PI * turns * i / channel.Length + phase)) * Stereo.Rate;
            var place = i - late + channel.Length;
            var whole = (int)place;
            var part = (float)(place - whole);
            var copy = source[whole % channel.Length] * (1 - part) + source[(whole + 1) % channel.Length] * part;
            channel[i] = 0.75f * source[i] + 0.55f * copy;
        }
    }
}
