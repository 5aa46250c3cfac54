namespace Pelvane.Gloamvale;

/// <summary>What a character in a window begins with.</summary>
public enum InitialRenderCharacterState
{
    None = 0,
    Joy = 1,
    Die = 2,

    /// <summary>Looks around, and after a while eats, and after a long while sleeps.</summary>
    Move = 3,
}
