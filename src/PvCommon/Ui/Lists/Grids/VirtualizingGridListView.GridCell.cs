/*
 * Ties an element to its view and grid place; without a view, the layout has nothing to move.
 */
using Quarn;

namespace PvCommon.UI.Controls;

public partial class VirtualizingGridListView
{
    /// <summary>An element with its view.</summary>
    public readonly record struct GridCell(QuarnObject? View, object? DataContext, int Row, int Column) : IGridCell
    {
        public RectTransform? RectTransform => View?.RectTransform;

        public bool IsEmpty => View is null;
    }
}
