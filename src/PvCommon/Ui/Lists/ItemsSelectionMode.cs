/*
 * Names the selection modes as plain values, None being the default.
 */
namespace PvCommon.UI.Controls;

public enum ItemsSelectionMode
{
    None = 0,
    Single = 1,
    Multiple = 2,
}
