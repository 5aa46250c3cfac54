/*
 * Tells EasingFunction.Ease to use a curve directly, mirrored, or half of each.
 */
namespace PvCommon.Timeline;

public enum EasingMode
{
    EaseIn = 0,
    EaseOut = 1,
    EaseInOut = 2,
}
