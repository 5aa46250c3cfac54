/*
 * Carries the list element that an ItemEventPattern reports, which may be null.
 */
namespace PvCommon.UI.Controls;

public sealed class ItemEventArgs(object? item) : EventArgs
{
    public object? Item { get; } = item;
}
