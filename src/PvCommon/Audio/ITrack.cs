namespace PvCommon.Audio;

/// <summary>One piece of audio in a play list.</summary>
public interface ITrack
{
    /// <summary>The path under which the audio is loaded.</summary>
    string Name { get; }

    float Volume { get; }

    /// <summary>The pause before the track starts.</summary>
    TimeSpan Interval { get; }

    LoopCount LoopCount { get; }

    StorageType StorageType { get; }

    int Priority { get; }
}
