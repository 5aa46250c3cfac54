namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    public enum DPadButtonType
    {
        Up = 100,
        Right = 101,
        Down = 102,
        Left = 103,
    }
}
