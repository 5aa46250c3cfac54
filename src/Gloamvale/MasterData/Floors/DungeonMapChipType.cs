namespace Pelvane.Gloamvale;

/// <summary>The tile set that a floor is drawn with.</summary>
public enum DungeonMapChipType
{
    Normal = 0,
    Ice = 1,
    Temple = 2,
    SatanCastle = 3,
    Forest = 4,
    Volcano = 5,
    Remains = 6,
}
