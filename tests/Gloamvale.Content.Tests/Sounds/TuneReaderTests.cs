using Gloamvale.Content.Sounds.Notation;
using Gloamvale.Content.Sounds.Tunes;

namespace Gloamvale.Content.Tests.Sounds;

public sealed class TuneReaderTests
{
    private static readonly HashSet<string> Instruments = ["harp", "drum"];

    /// <summary>Notes read as pitch, start and length; 60 is middle C.</summary>
    [Theory]
    [InlineData("C - E' .", "60@0+2 76@2+1")]
    [InlineData("CD -E Bb, F#", "60@0+0.5 62@0.5+1 64@1.5+0.5 58@2+1 66@3+1")]
    [InlineData("C - | - D", "60@0+6 62@6+2")]
    [InlineData("(CEG) .", "60@0+2 64@0+2 67@0+2")]
    [InlineData("1234 r t f", "60@0+0.25 64@0.25+0.25 67@0.5+0.25 72@0.75+0.25 60@1+1 64@2+1 67@3+1")]
    [InlineData("C . . . | %", "60@0+1 60@4+1")]
    [InlineData("r . . . | ...", "60@0+1 67@4+1")]
    public void ReadsWhatIsWritten(string line, string expected)
    {
        var tune = Read($"part p harp\nsection A\nchords C | G\np {line}{(line.Contains('|') ? "" : " | .")}\nplay A p");

        Assert.Equal(expected, string.Join(' ', tune.Parts[0].Notes.Select(note => FormattableString.Invariant($"{note.Pitch}@{note.Start}+{note.Length}"))));
    }

    [Fact]
    public void ALaterSectionFollowsAnEarlierOneButForItsOwnLinesInAnotherKey()
    {
        var tune = Read("""
            beats 3
            part top harp octave 5
            part low harp octave 3
            part twin harp octave 6 doubles top
            section A
            chords C
            top C - -
            low C E G
            section B like A
            top G - -
            play A top low
            play B +2 twin low
            """);

        Assert.Equal([72], tune.Parts[0].Notes.Select(note => note.Pitch));
        Assert.Equal([48, 52, 55, 50, 54, 57], tune.Parts[1].Notes.Select(note => note.Pitch));
        Assert.Equal([new Note(3, 3, 93, 0.84f)], tune.Parts[2].Notes);
    }

    [Theory]
    [InlineData("part p kazoo", 1, "There is no instrument 'kazoo'")]
    [InlineData("part p harp\nsection A\nchords C\n\np C D E\nplay A p", 5, "3 steps ('C D E') do not fit a bar of 4 beats")]
    [InlineData("part p harp\nsection A\nchords C | G\np C\nplay A p", 4, "'p' has 1 bars in section A, but its chords have 2")]
    [InlineData("part p harp\nsection A\nchords C\np H\nplay A p", 4, "'H' is not a note")]
    [InlineData("part p harp\nsection A\nchords Cmin\np C\nplay A p", 3, "'Cmin' is not a chord")]
    [InlineData("part p harp\nsection A\nchords C\np -\nplay A p", 4, "there is silence")]
    [InlineData("part p harp\nplay A p", 2, "There is no section 'A'")]
    [InlineData("part p harp\nsection A\nchords C\nq C", 4, "'q' is neither")]
    public void MistakesNameTheirPlace(string text, int line, string message)
    {
        var mistake = Assert.Throws<NotationException>(() => Read(text));

        Assert.StartsWith($"test.tune:{line}: ", mistake.Message);
        Assert.Contains(message, mistake.Message);
    }

    private static Tune Read(string text) => TuneReader.Read("test.tune", text, Instruments);
}
