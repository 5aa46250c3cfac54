namespace InGame;

/// <summary>What the player keeps when a skill leads out of the dungeon.</summary>
public enum SkillEscapeDungeonType
{
    AllItems = 0,
    OnlyEquipments = 1,
    OnlyWeaponAndShield = 2,
}
