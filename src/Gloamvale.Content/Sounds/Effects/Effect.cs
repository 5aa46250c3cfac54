namespace Gloamvale.Content.Sounds.Effects;

/// <summary>A sound effect as it is written down.</summary>
internal sealed record Effect(string Name, IReadOnlyList<Layer> Layers)
{
    /// <summary>Decibels above the loudness that all effects share.</summary>
    public float Level { get; init; }

    /// <summary>How much of the sound goes into the room, from 0 to 1.</summary>
    public float Room { get; init; }

    /// <summary>The length in seconds of an effect that repeats without end.</summary>
    public float? Loop { get; init; }
}
