using Gloamvale.Content.Sounds.Notation;

namespace Gloamvale.Content.Sounds.Tunes;

/// <summary>A piece of music that starts over when it ends.</summary>
internal sealed record Tune(IReadOnlyList<Part> Parts, IReadOnlyList<(double Start, Chord Chord)> Chords)
{
    /// <summary>Beats a minute.</summary>
    public required float Tempo { get; init; }

    public required int BeatsInBar { get; init; }

    /// <summary>In beats.</summary>
    public required double Length { get; init; }

    /// <summary>Where the middle of each beat falls: half for even notes, two thirds for a rocking gait.</summary>
    public required float Swing { get; init; }

    /// <summary>How long the room answers, in seconds.</summary>
    public required float Room { get; init; }

    public double SecondsAt(double beat)
    {
        var whole = Math.Floor(beat);
        var part = beat - whole;
        var swung = part < 0.5 ? part * 2 * Swing : Swing + (part - 0.5) * 2 * (1 - Swing);
        return (whole + swung) * 60 / Tempo;
    }
}
