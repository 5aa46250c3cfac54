/*
 * Holds a track's settings, fixed at construction.
 */
namespace PvCommon.Audio;

public class Track(string name, float volume, TimeSpan wait, LoopCount loopCount, StorageType storageType = StorageType.InMemory, int priority = 0) : ITrack
{
    /// <summary>
    /// Chosen when no loop count is given: the track plays once, and storage and priority fall to
    /// the primary constructor's defaults, InMemory and 0.
    /// </summary>
    public Track(string name, float volume = 1, TimeSpan wait = default)
        : this(name, volume, wait, LoopCount.Once)
    {
    }

    public virtual string Name { get; } = name;

    public virtual float Volume { get; } = volume;

    public virtual TimeSpan Interval { get; } = wait;

    public virtual LoopCount LoopCount { get; } = loopCount;

    public virtual StorageType StorageType { get; } = storageType;

    public virtual int Priority { get; } = priority;
}
