/*
 * Lists a timeline's states; Stop, being zero, is the default.
 */
namespace PvCommon.Timeline;

public enum TimelineState
{
    Stop = 0,
    Playing = 1,
    Pause = 2,
}
