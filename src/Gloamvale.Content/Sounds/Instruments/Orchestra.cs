/*
 * Gives each instrument its name and its sound. EffectReader checks names against this table, and
 * LayerVoice fetches the instrument from it to play a note. There are three kinds: Struck, Plucked
 * and Sustained. A Sustained one is given a function that weighs each overtone by its number,
 * counted from 1, and its frequency; Below, Peak and Wood are the building blocks of these
 * functions. Weights tied to frequency stay in place while the note moves, as the body of a real
 * instrument does, whereas weights tied to the number move along with the note.
 */
namespace Gloamvale.Content.Sounds.Instruments;

/// <summary>The instruments that tunes and sound effects name.</summary>
internal static class Orchestra
{
    /// <summary>
    /// Built once, so all notes of a name share one instrument. Names are matched with their
    /// capitals, and sounds refer to them, so renaming one breaks the sounds that use it; a name
    /// entered twice would silently keep the later instrument. As an example, overtone 2 of the
    /// strings at 6500 hertz weighs 0.5 from Below, times about 0.6 from Wood, divided by 2, which
    /// makes 0.15. The cello passes 1.6 times the frequency to Wood, which moves the lowest peak
    /// from 290 down to about 181 hertz, and the low strings, with 2, down to 145.
    /// </summary>
    public static IReadOnlyDictionary<string, IInstrument> Instruments { get; } = new Dictionary<string, IInstrument>
    {
        ["music-box"] = new Struck(
            new(1, 1, 1.9f), new(1.002f, 0.35f, 1.6f), new(2, 0.16f, 0.8f), new(3.01f, 0.2f, 0.6f), new(6.27f, 0.14f, 0.22f),
            new(9.6f, 0.06f, 0.1f)) { Knock = 0.12f },
        ["celesta"] = new Struck(new(1, 1, 1.5f), new(2.003f, 0.12f, 0.9f), new(4.01f, 0.22f, 0.45f), new(8.1f, 0.05f, 0.12f)) { Knock = 0.06f },
        ["glockenspiel"] = new Struck(new(1, 1, 2.2f), new(2.76f, 0.32f, 1), new(5.4f, 0.16f, 0.4f), new(8.93f, 0.08f, 0.2f)) { Knock = 0.08f },
        ["marimba"] = new Struck(new(1, 1, 0.75f), new(3.93f, 0.3f, 0.22f), new(9.2f, 0.1f, 0.07f)) { Knock = 0.16f, Fall = 0.75f },
        ["kalimba"] = new Struck(new(1, 1, 1.1f), new(2.01f, 0.1f, 0.7f), new(5.42f, 0.18f, 0.16f), new(11.3f, 0.05f, 0.06f)) { Knock = 0.22f },
        ["vibraphone"] = new Struck(new(1, 1, 3.2f), new(1.0015f, 0.4f, 3), new(4, 0.2f, 1.1f), new(10.1f, 0.07f, 0.3f)) { Damper = 0.4f, Knock = 0.04f },
        ["bell"] = new Struck(
            new(0.5f, 0.35f, 4.5f), new(1, 0.8f, 4), new(1.003f, 0.4f, 3.6f), new(1.2f, 0.4f, 3), new(1.5f, 0.22f, 2), new(2, 0.7f, 2.4f),
            new(2.52f, 0.25f, 1.4f), new(3.01f, 0.25f, 1.1f), new(4.1f, 0.2f, 0.8f), new(5.43f, 0.12f, 0.5f)) { Knock = 0.1f, Fall = 0.4f },
        ["tines"] = new Struck(new(1, 1, 3.4f), new(2, 0.28f, 1.8f), new(3, 0.1f, 1.1f), new(4.01f, 0.05f, 0.7f), new(13.7f, 0.06f, 0.12f))
        {
            Damper = 0.2f, Knock = 0.03f, Softness = 1.2f,
        },
        ["timpani"] = new Struck(new(1, 1, 0.9f), new(1.5f, 0.55f, 0.7f), new(1.99f, 0.35f, 0.5f), new(2.44f, 0.2f, 0.4f), new(2.9f, 0.12f, 0.3f))
        {
            Knock = 0.5f, Fall = 0.35f,
        },

        ["harp"] = new Plucked { Seconds = 2.4f, Dullness = 0.3f, Brightness = 5200, Place = 0.32f, RingsOn = true },
        ["guitar"] = new Plucked { Seconds = 2, Dullness = 0.38f, Brightness = 5000, Place = 0.2f, Damper = 0.18f },
        ["lute"] = new Plucked { Seconds = 1.4f, Dullness = 0.28f, Brightness = 8500, Place = 0.12f, Damper = 0.15f },
        ["pizzicato"] = new Plucked { Seconds = 0.65f, Dullness = 0.5f, Brightness = 4200, Place = 0.25f, Damper = 0.1f },
        ["bass"] = new Plucked { Seconds = 1.3f, Dullness = 0.55f, Brightness = 2600, Place = 0.3f, Damper = 0.09f },

        ["strings"] = new Sustained((number, frequency) => Below(frequency, 6500) * Wood(frequency) / number)
        {
            Players = 4, Detune = 9, Attack = 0.2f, Release = 0.4f, Vibrato = 11,
        },
        ["short-strings"] = new Sustained((number, frequency) => Below(frequency, 7500) * Wood(frequency) / number)
        {
            Players = 3, Detune = 8, Attack = 0.025f, Release = 0.14f, Vibrato = 5, Hold = 0.55f, Breath = 0.03f,
        },
        ["violin"] = new Sustained((number, frequency) => Below(frequency, 8000) * Wood(frequency) / number)
        {
            Attack = 0.07f, Release = 0.16f, Vibrato = 18, Breath = 0.015f,
        },
        ["cello"] = new Sustained((number, frequency) => Below(frequency, 4500) * Wood(frequency * 1.6f) / number)
        {
            Attack = 0.08f, Release = 0.2f, Vibrato = 14, Breath = 0.012f,
        },
        ["low-strings"] = new Sustained((number, frequency) => Below(frequency, 2600) * Wood(frequency * 2) / number)
        {
            Players = 3, Detune = 6, Attack = 0.06f, Release = 0.2f, Vibrato = 5,
        },
        ["pad"] = new Sustained((number, frequency) => Below(frequency, 2200) / number)
        {
            Players = 4, Detune = 12, Attack = 0.7f, Release = 1.1f, Vibrato = 6,
        },

        // An open "ah": the throat lets three bands through.
        ["choir"] = new Sustained((number, frequency) =>
            (0.12f + Peak(frequency, 620, 0.35f) + 0.6f * Peak(frequency, 1050, 0.25f) + 0.16f * Peak(frequency, 2700, 0.2f)) / MathF.Sqrt(number))
        {
            // The 0.12 keeps overtones between the bands from vanishing, and the square root lets
            // high ones fade more slowly than a plain division would. For a note of 155 hertz,
            // overtone 4 lies at 620, in the middle of the first band, and weighs about 1.13 / 2 =
            // 0.56, more than it would get from the floor alone.
            Players = 4, Detune = 14, Attack = 0.25f, Release = 0.45f, Vibrato = 16, Breath = 0.012f,
        },

        ["flute"] = new Sustained((number, _) => number switch { 1 => 1, 2 => 0.42f, 3 => 0.17f, 4 => 0.07f, _ => 0.12f / (number * number) })
        {
            // The frequency is not used, so high and low notes have the same mix. From overtone 5
            // on the weights are tiny: 0.12 / 25 is about 0.005.
            Attack = 0.05f, Release = 0.12f, Vibrato = 13, Breath = 0.07f,
        },
        ["ocarina"] = new Sustained((number, _) => number switch { 1 => 1, 2 => 0.06f, 3 => 0.13f, 5 => 0.03f, _ => 0 })
        {
            // Only overtones 1, 2, 3 and 5 sound, and the first far outweighs the others, which
            // leaves a tone close to a plain sine.
            Attack = 0.035f, Release = 0.09f, Vibrato = 12, Breath = 0.05f,
        },
        ["clarinet"] = new Sustained((number, frequency) => (number % 2 == 1 ? 1f : 0.08f + frequency / 30000) * Below(frequency, 4500) / number)
        {
            Attack = 0.045f, Release = 0.1f, Vibrato = 4, Breath = 0.02f,
        },
        ["oboe"] = new Sustained((number, frequency) => 0.35f / number + Peak(frequency, 1150, 0.45f) + 0.35f * Peak(frequency, 2900, 0.25f))
        {
            Attack = 0.04f, Release = 0.1f, Vibrato = 12, Breath = 0.015f,
        },
        ["horn"] = new Sustained((number, frequency) => Below(frequency, 1500) * Below(frequency, 3000) / MathF.Sqrt(number))
        {
            Players = 2, Detune = 5, Attack = 0.07f, Release = 0.18f, Vibrato = 5,
        },
        ["brass"] = new Sustained((number, frequency) => Below(frequency, 4200) / MathF.Pow(number, 0.8f))
        {
            Players = 3, Detune = 6, Attack = 0.035f, Release = 0.13f, Vibrato = 6, Hold = 0.75f,
        },
        ["organ"] = new Sustained((number, _) => number switch { 1 => 1, 2 => 0.7f, 3 => 0.35f, 4 => 0.45f, 6 => 0.2f, 8 => 0.24f, 12 => 0.08f, 16 => 0.07f, _ => 0 })
        {
            // The overtones listed are octaves of the note (1, 2, 4, 8, 16) and fifths above them
            // (3, 6, 12). All others, such as 5 and 7, weigh 0.
            Players = 2, Detune = 3, Attack = 0.02f, Release = 0.16f, Vibrato = 2, Breath = 0.02f,
        },
        ["growl-bass"] = new Sustained((number, frequency) => Below(frequency, 900) / MathF.Pow(number, 0.8f))
        {
            Players = 2, Detune = 6, Attack = 0.006f, Release = 0.06f, Vibrato = 0, Hold = 0.5f,
        },
    };

    /// <summary>Falls off above a frequency.</summary>
    private static float Below(float frequency, float limit) => 1 / (1 + frequency / limit * (frequency / limit));

    /// <summary>Rises around a frequency; the width is a share of it.</summary>
    private static float Peak(float frequency, float centre, float width)
    {
        // The logarithm measures distance as a ratio, as the ear does, so an octave up and an
        // octave down weigh the same. The result is 1 at the centre and about 0.37 where the ratio
        // reaches e^width: for 620 hertz and 0.35 that is near 880 above and 437 below. The
        // frequency must not be negative, and the centre and width must be above 0.
        var distance = MathF.Log(frequency / centre) / width;
        return MathF.Exp(-distance * distance);
    }

    /// <summary>The body of a violin answers to some frequencies more than to others.</summary>
    private static float Wood(float frequency) =>
        0.6f + 0.5f * Peak(frequency, 290, 0.3f) + 0.6f * Peak(frequency, 520, 0.25f) + 0.35f * Peak(frequency, 1100, 0.3f) + 0.7f * Peak(frequency, 2700, 0.3f);
}
