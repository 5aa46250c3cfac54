namespace Pelvane.Gloamvale;

/// <summary>How a run ended.</summary>
public enum DungeonResultType
{
    GameClear,
    GameOver,
    GiveUp,
    GiveUpInPuzzle,
    EscapeWithAllItems,
    EscapeWithOnlyEquipments,
    EscapeWithOnlyWeaponAndShield,
}
