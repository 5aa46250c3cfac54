/*
 * Carries the elements that a selection gained and lost; either sequence may be null.
 */
using System.Collections;

namespace PvCommon.UI.Controls;

public sealed class SelectionChangedEventArgs(IEnumerable? addedItems, IEnumerable? removedItems) : EventArgs
{
    public IEnumerable? AddedItems { get; } = addedItems;

    public IEnumerable? RemovedItems { get; } = removedItems;
}
