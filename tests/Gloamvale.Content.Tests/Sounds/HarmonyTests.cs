using Gloamvale.Content.Sounds;
using Gloamvale.Content.Sounds.Notation;
using Gloamvale.Content.Sounds.Tunes;

namespace Gloamvale.Content.Tests.Sounds;

public sealed class HarmonyTests
{
    /// <summary>A wrong letter in a tune is easily written and hard to see.</summary>
    [Fact]
    public void NotesOnStrongBeatsBelongToTheirChordOrMoveOnByAStep()
    {
        var wrong = from music in SoundBuild.Tunes()
                    from part in music.Tune.Parts
                    where !SoundBuild.IsDrum(part.Instrument)
                    from note in part.Notes
                    where IsStrong(note, music.Tune) && !Fits(note, part, music.Tune)
                    select $"{music.Name}, bar {(int)(note.Start / music.Tune.BeatsInBar) + 1}: {part.Name} plays {note.Pitch}";

        Assert.Equal([], wrong);
    }

    /// <summary>"(123)" holds its tones for a whole bar, whatever the harmony does meanwhile.</summary>
    [Fact]
    public void HeldNotesDoNotRubAgainstTheNextChord()
    {
        var wrong = from music in SoundBuild.Tunes()
                    from part in music.Tune.Parts
                    where !SoundBuild.IsDrum(part.Instrument)
                    from note in part.Notes
                    from next in music.Tune.Chords
                    where next.Start > note.Start && note.End - next.Start >= 1 && Rubs(note.Pitch, next.Chord)
                    select $"{music.Name}, bar {(int)(next.Start / music.Tune.BeatsInBar) + 1}: {part.Name} holds {note.Pitch} into {next.Chord.Name}";

        Assert.Equal([], wrong);
    }

    private static bool Rubs(int pitch, Chord chord) =>
        !chord.Contains(pitch) && pitch % 12 != chord.Bass && (chord.Contains(pitch + 1) || chord.Contains(pitch - 1));

    private static bool IsStrong(Note note, Tune tune) =>
        note.Length >= 1 && (note.Start % tune.BeatsInBar == 0 || (tune.BeatsInBar == 4 && note.Start % 2 == 0));

    private static bool Fits(Note note, Part part, Tune tune)
    {
        var chord = tune.Chords.Last(entry => entry.Start <= note.Start).Chord;
        if (chord.Contains(note.Pitch) || note.Pitch % 12 == chord.Bass)
        {
            return true;
        }

        var next = part.Notes.Find(later => later.Start >= note.End);
        return note.Length <= 1 && Math.Abs(next.Pitch - note.Pitch) <= 2;
    }
}
