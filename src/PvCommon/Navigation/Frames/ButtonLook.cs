namespace PvCommon.UI.Frames;

/// <summary>What a button's colour tells the player.</summary>
public enum ButtonLook
{
    Plain,

    /// <summary>What most players want next. A window has one such button at most.</summary>
    Golden,

    /// <summary>Gives something up for good.</summary>
    Red,
}
