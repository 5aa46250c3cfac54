namespace PvCommon.UI.Controls;

/// <summary>An element of a list was clicked or held.</summary>
public sealed class ItemEventPattern(object? sender, ItemEventArgs args) : ViewEventPattern<ItemEventArgs>(sender, args)
{
    public ItemEventPattern(object? sender, object? item)
        : this(sender, new ItemEventArgs(item))
    {
    }
}
