/*
 * Names the button sizes; CreateButton needs a template for each value it is given.
 */
namespace InGame;

public static partial class QuarnUtils
{
    public enum DevelopmentButtonType
    {
        Small,
        Middle,
        Large,
    }
}
