namespace Quarn;

/// <summary>A component that places and sizes elements.</summary>
public interface ILayoutController
{
    /// <summary>Called in the layout pass of a frame in which something changed: for all widths first, then for all heights.</summary>
    void Arrange(Axis axis);
}
