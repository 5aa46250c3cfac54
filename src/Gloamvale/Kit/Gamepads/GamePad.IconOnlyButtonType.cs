namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <summary>Signs that explain a movement. No button presses them.</summary>
    public enum IconOnlyButtonType
    {
        StickL = 200,
        StickR = 201,
        UpDown = 202,
        LeftRight = 203,
    }
}
