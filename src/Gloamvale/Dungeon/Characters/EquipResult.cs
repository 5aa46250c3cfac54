namespace InGame;

/// <summary>What became of an item that was to be put on or taken off.</summary>
public enum EquipResult
{
    Equipped = 0,
    Removed = 1,
    EquippedCursed = 2,
    CannotRemoveForCursed = 3,
}
