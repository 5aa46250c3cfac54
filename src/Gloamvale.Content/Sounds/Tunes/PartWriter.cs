/*
 * Appends the notes of one part to its Notes, bar by bar, with times in beats. Write shares a
 * bar's time among its steps, Split cuts each step into sounds, and the private Write turns a
 * sound into silence, a longer earlier note or new notes. ReadPitch finds the pitch, asking the
 * chord that sounds at that moment for digits and tone letters. Bars must come in order of time,
 * because a hold looks back at the notes written last.
 */
using Gloamvale.Content.Sounds.Notation;

namespace Gloamvale.Content.Sounds.Tunes;

/// <summary>Turns the bars of one part into notes.</summary>
internal sealed class PartWriter(Part part, IReadOnlyList<(double Start, Chord Chord)> chords, int beats, int raise)
{
    private const int DrumPitch = 60;

    public void Write(Section.Bar bar, double start)
    {
        // One count must divide the other: in 4 beats, 2 or 8 steps fit, but 3 do not.
        if (bar.Steps.Length % beats != 0 && beats % bar.Steps.Length != 0)
        {
            throw bar.Line.Mistake($"{bar.Steps.Length} steps ('{string.Join(' ', bar.Steps)}') do not fit a bar of {beats} beats.");
        }

        var length = (double)beats / bar.Steps.Length;
        for (var step = 0; step < bar.Steps.Length; step++)
        {
            var sounds = Split(bar.Line, bar.Steps[step]);
            for (var i = 0; i < sounds.Count; i++)
            {
                Write(bar.Line, sounds[i], start + step * length + i * length / sounds.Count, length / sounds.Count, start);
            }
        }
    }

    /// <summary>Cuts a step such as "F#A'-" into its sounds, which share its time equally.</summary>
    private static List<string> Split(SourceLine line, string step)
    {
        var sounds = new List<string>();
        for (var place = 0; place < step.Length;)
        {
            var start = place;
            if (step[place] == '(')
            {
                // IndexOf gives -1 when the bracket is missing, which the added 1 turns into 0;
                // otherwise place lands just after the bracket.
                place = step.IndexOf(')', place) + 1;
                if (place == 0)
                {
                    throw line.Mistake($"'{step}' lacks a closing bracket.");
                }
            }
            else
            {
                place++;
            }
            // Marks stay with the sound before them, so "F#A'-" becomes "F#", "A'" and "-".
            while (place < step.Length && step[place] is '#' or 'b' or '\'' or ',' or '!' or '?')
            {
                place++;
            }

            sounds.Add(step[start..place]);
        }
        return sounds;
    }

    private void Write(SourceLine line, string sound, double start, double length, double barStart)
    {
        if (sound == ".")
        {
            return;
        }

        if (sound == "-")
        {
            Hold(line, start, length);
            return;
        }
        // The first sound of a bar is the strongest, then those on a whole beat, then the rest. A
        // closing '!' replaces this, while '?' weakens it: 0.84 becomes 0.504.
        var force = start == barStart ? 0.84f : start % 1 == 0 ? 0.76f : 0.68f;
        if (sound.EndsWith('!'))
        {
            force = 1;
        }
        else if (sound.EndsWith('?'))
        {
            force *= 0.6f;
        }

        // ReadPitch moves place past each tone, so a bracket yields notes of equal start, length
        // and force until place reaches ')'. Without a bracket the loop runs once.
        var place = sound[0] == '(' ? 1 : 0;
        do
        {
            part.Notes.Add(new Note(start, length, ReadPitch(line, sound, ref place, start), force));
        }
        while (sound[0] == '(' && sound[place] != ')');
    }

    private void Hold(SourceLine line, double start, double length)
    {
        var held = false;
        // Lengthens each recent note that ends where the hold begins, so a whole chord is held.
        // The tolerance absorbs rounding in sums of step lengths.
        for (var i = part.Notes.Count - 1; i >= 0 && i >= part.Notes.Count - 12; i--)
        {
            if (Math.Abs(part.Notes[i].End - start) < 1e-6)
            {
                part.Notes[i] = part.Notes[i] with { Length = part.Notes[i].Length + length };
                held = true;
            }
        }

        if (!held)
        {
            throw line.Mistake("'-' holds the note before it, but there is silence.");
        }
    }

    private int ReadPitch(SourceLine line, string sound, ref int place, double start)
    {
        int pitch;
        if (Pitch.TryReadClass(sound, ref place, out var tone))
        {
            // Octave 4 and tone 0 give 60. Raise is added just here: the chords arrive already
            // raised, and drums keep their pitch.
            pitch = 12 * (part.Octave + 1) + tone + raise;
        }
        else if (sound[place] == 'x')
        {
            (pitch, place) = (DrumPitch, place + 1);
        }
        else
        {
            pitch = FindChordTone(sound[place++], ChordAt(start)) ?? throw line.Mistake($"'{sound}' is not a note.");
        }

        for (; place < sound.Length && sound[place] is '\'' or ','; place++)
        {
            pitch += sound[place] == '\'' ? 12 : -12;
        }

        return pitch;
    }

    /// <summary>
    /// Relies on chords in order of start, the first no later than the note; Last throws if none
    /// has begun.
    /// </summary>
    private Chord ChordAt(double start) => chords.Last(chord => chord.Start <= start + 1e-6).Chord;

    /// <summary>
    /// A digit counts the chord's tones upwards from the part's lowest pitch; r is its bass, and t, f and s are its third,
    /// fifth and seventh above that.
    /// </summary>
    private int? FindChordTone(char name, Chord chord)
    {
        if (name is >= '1' and <= '9')
        {
            return Enumerable.Range(part.From, 60).Where(chord.Contains).ElementAt(name - '1');
        }

        var bass = Above(part.From, chord.Bass);
        // Steps are semitones above the root, so a third may be 3 or 4. Without a step above 8 the
        // seventh falls back to 0, the root, and bass + 1 keeps it from landing on the bass.
        return name switch
        {
            'r' => bass,
            't' => Above(bass, chord.Root + chord.Steps.First(step => step > 2)),
            'f' => Above(bass, chord.Root + chord.Steps.First(step => step > 5)),
            's' => Above(bass + 1, chord.Root + chord.Steps.FirstOrDefault(step => step > 8)),
            _ => null,
        };
    }

    /// <summary>
    /// Gives the first pitch from lowest upwards in the same class as tone: 67 and 60 give 72.
    /// </summary>
    private static int Above(int lowest, int tone) => lowest + ((tone - lowest) % 12 + 12) % 12;
}
