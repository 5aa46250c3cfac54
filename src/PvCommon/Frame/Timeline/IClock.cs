/*
 * Supplies the current time that a timeline plays by.
 */
namespace PvCommon.Timeline;

public interface IClock
{
    TimeSpan CurrentTime { get; }
}
