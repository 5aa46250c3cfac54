namespace Gloamvale.Content.Sounds.Notation;

/// <summary>Pitches are counted in half-tones; the A above middle C is 69.</summary>
internal static class Pitch
{
    public static float Frequency(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);

    /// <summary>Reads a letter with its sharps and flats, from C, 0, to B, 11, and moves past it.</summary>
    public static bool TryReadClass(ReadOnlySpan<char> text, ref int place, out int pitch)
    {
        pitch = place < text.Length ? "C.D.EF.G.A.B".IndexOf(text[place]) : -1;
        if (pitch < 0 || text[place] == '.')
        {
            return false;
        }

        for (place++; place < text.Length && text[place] is '#' or 'b'; place++)
        {
            pitch += text[place] == '#' ? 1 : -1;
        }

        return true;
    }

    /// <summary>Reads a name with its octave, such as "F#5".</summary>
    public static bool TryRead(ReadOnlySpan<char> text, out int pitch)
    {
        var place = 0;
        if (!TryReadClass(text, ref place, out pitch) || !int.TryParse(text[place..], out var octave))
        {
            return false;
        }

        pitch += 12 * (octave + 1);
        return true;
    }
}
