/*
 * Keeps the views of the current line range in step with scrolling. Update hides the cells that
 * left the range, then creates the missing ones and returns only those, for the layout to place.
 * Clear has to come first when the items change, since an unchanged range returns nothing.
 */
using System.Collections;

namespace PvCommon.UI.Controls;

public partial class VirtualizingGridListView
{
    /// <summary>Has views for the lines around what the player sees. A line is a row, or a column of a list that scrolls sideways.</summary>
    private sealed class GridCellPool(ItemViewHolder viewHolder)
    {
        private readonly List<GridCell> _cells = [];
        /// <summary>
        /// Last below First stands for no lines, so the first range with lines differs.
        /// </summary>
        private (int First, int Last, Orientation Orientation) _range = (0, -1, Orientation.Vertical);

        public void Clear()
        {
            viewHolder.Clear();
            _cells.Clear();
            _range = (0, -1, Orientation.Vertical);
        }

        /// <summary>Gives up the lines outside a range, and returns the cells of those that are new in it.</summary>
        public IGridCell[] Update(int first, int last, int cellsPerLine, Orientation orientation, IList items)
        {
            var former = _range;
            _range = (first, last, orientation);
            if (_range == former)
            {
                return [];
            }

            // Hiding comes before creating, so that the freed views can serve the new lines. The
            // copy allows removal during the loop.
            foreach (var cell in _cells.Where(cell => GetLine(cell) < first || GetLine(cell) > last).ToArray())
            {
                _cells.Remove(cell);
                viewHolder.Disable(cell.DataContext!);
            }

            var known = _cells.Select(GetLine).ToHashSet();
            var created = Enumerable.Range(first, last - first + 1)
                .Where(line => !known.Contains(line))
                .SelectMany(line => Enumerable.Range(0, cellsPerLine).Select(side => (line, side)))
                .Where(place => place.line * cellsPerLine + place.side < items.Count)
                .Select(place => (Element: items[place.line * cellsPerLine + place.side], place.line, place.side))
                .Where(static place => place.Element is not null)
                .Select(place => CreateGridCell(place.Element!, place.line, place.side, orientation))
                .ToArray();
            _cells.AddRange(created);
            return [.. created.Cast<IGridCell>()];

            int GetLine(GridCell cell) => orientation == Orientation.Vertical ? cell.Row : cell.Column;
        }

        private GridCell CreateGridCell(object element, int line, int side, Orientation orientation)
        {
            // An element that already has a view keeps it, without being enabled again.
            var view = viewHolder.GetViewByViewModel(element) ?? viewHolder.Enable(element);
            return orientation == Orientation.Vertical ? new GridCell(view, element, line, side) : new GridCell(view, element, side, line);
        }
    }
}
