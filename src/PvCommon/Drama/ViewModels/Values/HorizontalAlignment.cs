namespace Pelvane.Drama.PrimitiveTypes;

public enum HorizontalAlignment
{
    Left,
    Center,
    Right,
}
