/*
 * Numbers nine points row by row from the top left; GetAnchorPosition calculates with this order.
 */
namespace InGame;

public static partial class QuarnUtils
{
    public enum RectAnchor
    {
        TopLeft,
        TopCenter,
        TopRight,
        MiddleLeft,
        MiddleCenter,
        MiddleRight,
        BottomLeft,
        BottomCenter,
        BottomRight,
    }
}
