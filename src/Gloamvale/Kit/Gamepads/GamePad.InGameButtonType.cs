namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <summary>What the player does on a floor.</summary>
    public enum InGameButtonType
    {
        InGameAttack = 0,
        InGameDash = 1,
        InGameItem = 2,
        InGameTurn = 3,
        InGameShoot = 4,
        InGameSkew = 5,
        InGameMap = 6,
        InGameMenu = 7,
        InGameCrystal = 8,
        InGameStep = 9,
        InGameSearch = 10,
    }
}
