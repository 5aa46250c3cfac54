using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A view with its place in a grid, counted from 0 at the upper left.</summary>
public interface IGridCell
{
    int Row { get; }

    int Column { get; }

    RectTransform? RectTransform { get; }
}
