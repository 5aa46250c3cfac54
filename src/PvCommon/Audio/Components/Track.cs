using Quarn;

namespace PvCommon.Audio.Quarn;

/// <summary>A track that is part of a scene and has the name of its sound.</summary>
public sealed class Track : QuarnBehaviour, ITrack
{
    public required SoundClip AudioClip { get; init; }

    public float Volume { get; init; } = 1;

    /// <summary>Seconds of silence before the track starts.</summary>
    public float Interval { get; init; }

    /// <summary>How many times the track plays in a row; it can't play without end.</summary>
    public int LoopCount { get; init; } = 1;

    public StorageType StorageType { get; init; }

    public int Priority { get; init; }

    string ITrack.Name => AudioClip.Name;

    TimeSpan ITrack.Interval => TimeSpan.FromSeconds(Interval);

    LoopCount ITrack.LoopCount => new(LoopCount);
}
