namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <summary>One of the buttons that the game knows, whatever device presses it. Equal when kind and value are equal.</summary>
    public interface ButtonBase
    {
        string ToString();
    }
}
