namespace Pelvane.Gloamvale;

/// <summary>The tiles that a floor is drawn with.</summary>
public enum DungeonMapChipType
{
    Normal,
    Ice,
    Temple,
    SatanCastle,
    Forest,
    Volcano,
    Remains,
}
