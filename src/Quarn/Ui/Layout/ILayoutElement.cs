namespace Quarn;

/// <summary>A component that knows how large its element should be.</summary>
public interface ILayoutElement
{
    /// <summary>Asked for the width first; a height may depend on the width that the element has by then.</summary>
    LayoutSize GetLayoutSize(Axis axis);
}
