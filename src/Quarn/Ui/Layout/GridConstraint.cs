namespace Quarn;

/// <summary>What limits the cells of a grid.</summary>
public enum GridConstraint
{
    /// <summary>As many as fit into the element.</summary>
    Flexible,
    FixedColumnCount,
    FixedRowCount,
}
