namespace Quarn;

/// <summary>What the player copies from one program to another. Without a window, only this program sees it.</summary>
public class Clipboard
{
    public virtual string Text { get; set; } = "";
}
