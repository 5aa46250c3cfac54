using Quarn;

namespace PvCommon.UI.Controls;

public static class GridLayoutGroupExtensions
{
    /// <summary>How many cells fill a line. A flexible grid knows that only after its layout.</summary>
    public static bool TryGetConstraintCount(this GridLayoutGroup grid, int itemCount, out int constraintCount)
    {
        constraintCount = (grid.Constraint, grid.StartAxis) switch
        {
            (GridConstraint.Flexible, _) => 0,
            (GridConstraint.FixedColumnCount, Axis.Horizontal) or (GridConstraint.FixedRowCount, Axis.Vertical) => grid.ConstraintCount,
            _ => (itemCount + grid.ConstraintCount - 1) / grid.ConstraintCount,
        };
        return grid.Constraint != GridConstraint.Flexible;
    }
}
