using Pelvane.Drama.PrimitiveTypes;

namespace Pelvane.Gloamvale;

public static class DramaMessageAnchorExtensions
{
    public static HorizontalAlignment ToHorizontalAlignment(this DramaMessageAnchor anchor) =>
        Enum.IsDefined(anchor) ? (HorizontalAlignment)((int)anchor / 3) : default;

    public static VerticalAlignment ToVerticalAlignment(this DramaMessageAnchor anchor) =>
        Enum.IsDefined(anchor) ? (VerticalAlignment)((int)anchor % 3) : default;
}
