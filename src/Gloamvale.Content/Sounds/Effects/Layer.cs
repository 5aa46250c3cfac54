namespace Gloamvale.Content.Sounds.Effects;

/// <summary>One voice of a sound effect: a wave, noise or an instrument that plays one pitch after another.</summary>
internal sealed record Layer
{
    public required string Source { get; init; }

    /// <summary>Played one after the other, <see cref="Every"/> seconds apart.</summary>
    public required IReadOnlyList<Sweep> Pitches { get; init; }

    public float At { get; init; }

    public float Seconds { get; init; } = 0.2f;

    public float Level { get; init; }

    public float Attack { get; init; } = 0.002f;

    /// <summary>The part of the time at full strength, before it dies away.</summary>
    public float Hold { get; init; }

    public Sweep? LowPass { get; init; }

    public Sweep? HighPass { get; init; }

    public Sweep? BandPass { get; init; }

    public float Resonance { get; init; } = 0.8f;

    /// <summary>Swings of the pitch a second, and their width in half-tones.</summary>
    public (float Speed, float Depth) Wobble { get; init; }

    /// <summary>Swings of the strength a second, and how much of it they take.</summary>
    public (float Speed, float Depth) Tremble { get; init; }

    /// <summary>A second wave that bends the first into metal or glass: its ratio and strength.</summary>
    public (float Ratio, float Depth) Metal { get; init; }

    /// <summary>How hard the wave is pushed against its limit.</summary>
    public float Drive { get; init; }

    public float Every { get; init; } = 0.08f;

    /// <summary>How often the whole row of pitches is played.</summary>
    public int Times { get; init; } = 1;

    /// <summary>Half-tones up from one time to the next.</summary>
    public float Step { get; init; }

    /// <summary>Decibels lost from one time to the next.</summary>
    public float Fade { get; init; }

    public Sweep Pan { get; init; } = new(0);
}
