/*
 * Reads chord names such as "F#m7/C#" and answers which pitches belong to them. TryRead takes the
 * root, looks up what stands before the slash in Kinds, and reads the bass after it; Contains and
 * Raise then work on the numbers alone.
 */
namespace Gloamvale.Content.Sounds.Notation;

/// <summary>A chord: its root and bass as pitches from 0 to 11, and its tones as half-tones above the root.</summary>
internal sealed record Chord(string Name, int Root, int Bass, IReadOnlyList<int> Steps)
{
    /// <summary>
    /// No kind may begin with '#' or 'b', as the root's reading would swallow it.
    /// </summary>
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["5"] = [0, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["m7"] = [0, 3, 7, 10],
        ["mmaj7"] = [0, 3, 7, 11],
        ["add9"] = [0, 2, 4, 7],
        ["madd9"] = [0, 2, 3, 7],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["9"] = [0, 2, 4, 7, 10],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["aug"] = [0, 4, 8],
        ["7b9"] = [0, 1, 4, 7, 10],
    };

    public static bool TryRead(string name, out Chord chord)
    {
        chord = new Chord(name, 0, 0, []);
        var place = 0;
        if (!Pitch.TryReadClass(name, ref place, out var root))
        {
            return false;
        }

        var slash = name.IndexOf('/');
        var bass = root;
        if (slash >= 0)
        {
            var bassPlace = slash + 1;
            // The bass must fill the rest of the name: "C/" and "C/Gm" both fail.
            if (!Pitch.TryReadClass(name, ref bassPlace, out bass) || bassPlace < name.Length)
            {
                return false;
            }
        }
        if (!Kinds.TryGetValue(name[place..(slash < 0 ? name.Length : slash)], out var steps))
        {
            return false;
        }

        // Brings the ends back into range: "Cb" reads as -1 and becomes 11, "B#" as 12 and becomes
        // 0.
        chord = new Chord(name, (root + 12) % 12, (bass + 12) % 12, steps);
        return true;
    }

    /// <summary>
    /// Holds in any octave, and for negative differences too. The bass does not count: "C/D" does
    /// not contain D.
    /// </summary>
    public bool Contains(int pitch) => Steps.Any(step => (pitch - Root - step) % 12 == 0);

    /// <summary>
    /// The 120 keeps the sum positive when lowering: root 0 lowered by 3 gives 117, thus 9. Name
    /// stays as written.
    /// </summary>
    public Chord Raise(int halfTones) =>
        this with { Root = (Root + halfTones + 120) % 12, Bass = (Bass + halfTones + 120) % 12 };
}
