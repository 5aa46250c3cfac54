namespace Pelvane.Drama.PrimitiveTypes;

public enum VerticalAlignment
{
    Top,
    Center,
    Bottom,
}
