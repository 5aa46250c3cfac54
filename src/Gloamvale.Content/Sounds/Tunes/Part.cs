namespace Gloamvale.Content.Sounds.Tunes;

/// <summary>What one instrument plays in a tune.</summary>
internal sealed record Part(string Name, string Instrument)
{
    /// <summary>The octave of the notes without a mark.</summary>
    public int Octave { get; init; } = 4;

    /// <summary>The pitch above which the tones of a chord are sought.</summary>
    public int From { get; init; } = 60;

    /// <summary>Decibels above the loudness of an ordinary part.</summary>
    public float Level { get; init; }

    /// <summary>How much is heard of the room, from 0 to 1.</summary>
    public float Room { get; init; } = 0.25f;

    /// <summary>How much comes back after three quarters of a beat, from 0 to 1.</summary>
    public float Echo { get; init; }

    public float Pan { get; init; }

    public bool Chorus { get; init; }

    /// <summary>The part whose lines this one plays where it has none of its own.</summary>
    public string? Doubles { get; init; }

    public List<Note> Notes { get; } = [];
}
