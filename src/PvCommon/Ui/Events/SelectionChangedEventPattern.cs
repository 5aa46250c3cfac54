/*
 * Pairs a sender with the change of its selection.
 */
using System.Collections;

namespace PvCommon.UI.Controls;

public sealed class SelectionChangedEventPattern(object? sender, SelectionChangedEventArgs args)
    : ViewEventPattern<SelectionChangedEventArgs>(sender, args)
{
    /// <summary>
    /// Passes both sequences on as they are, without enumerating or copying them.
    /// </summary>
    public SelectionChangedEventPattern(object? sender, IEnumerable? addedItems, IEnumerable? removedItems)
        : this(sender, new SelectionChangedEventArgs(addedItems, removedItems))
    {
    }
}
