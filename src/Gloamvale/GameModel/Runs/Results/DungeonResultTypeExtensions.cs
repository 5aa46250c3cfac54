namespace Pelvane.Gloamvale;

public static class DungeonResultTypeExtensions
{
    /// <summary>Whether the run came to an end of its own, and counts.</summary>
    public static bool IsNormalResult(this DungeonResultType type) => type
        is DungeonResultType.GameClear
        or DungeonResultType.GameOver
        or DungeonResultType.EscapeWithAllItems
        or DungeonResultType.EscapeWithOnlyEquipments
        or DungeonResultType.EscapeWithOnlyWeaponAndShield;
}
