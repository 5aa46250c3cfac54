namespace Pelvane.Gloamvale;

/// <summary>What a character is kept from using.</summary>
[Flags]
public enum SealType
{
    None = 0,
    Potion = 1 << 0,
    Magic = 1 << 1,
    Wand = 1 << 2,
    Weapon = 1 << 3,
    Shield = 1 << 4,
    Crystal = 1 << 5,
    Food = 1 << 6,
    Continue = 1 << 7,
    All = (1 << 8) - 1,
}
