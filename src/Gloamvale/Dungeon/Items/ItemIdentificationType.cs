namespace InGame;

/// <summary>The categories of items whose kinds are known from the start.</summary>
[Flags]
public enum ItemIdentificationType
{
    None = 0,
    Arrow = 1,
    Food = 2,
    Gold = 4,
    Magic = 8,
    Potion = 16,
    Accessory = 32,
    Shield = 64,
    Wand = 128,
    Weapon = 256,
    All = -1,
}
