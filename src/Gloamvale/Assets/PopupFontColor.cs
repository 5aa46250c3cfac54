namespace InGame;

/// <summary>The colours of the numbers that rise from a character.</summary>
public enum PopupFontColor
{
    Blue = 0,
    Green = 1,
    Red = 2,
    White = 3,
    Yellow = 4,
}
