/*
 * Names a list's scrolling direction; LayoutSelector starts with Vertical, not zero.
 */
namespace PvCommon.UI.Controls;

public enum Orientation
{
    Horizontal = 0,
    Vertical = 1,
}
