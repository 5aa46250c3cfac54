/*
 * Describes what to play; its equality tells AudioPlayer whether a list already plays.
 */
namespace PvCommon.Audio;

public interface IPlayList : IEquatable<IPlayList>
{
    string? Name { get; }

    AudioCategory Category { get; }

    IEnumerable<ITrack> Tracks { get; }
}
