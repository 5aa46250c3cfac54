namespace InGame;

/// <summary>The numbers of the pictures that bring a monster a nature, a size or a sound of its own, whichever row of the tables wears them.</summary>
internal static class EnemyPicture
{
    public const int MetalSlime = 11;
    public const int Devil = 18;
    public const int DevilDragon = 19;
    public const int DarkDragon = 28;
    public const int RoadBear = 32;
    public const int MetalKingSlime = 40;
    public const int StairsCrystal = 51;
    public const int GeneralKnight = 58;
    public const int KingSlime = 69;
    public const int SlimeHealer = 72;

    public static bool IsBomber(int imageId) => imageId is 15 or 34;

    /// <summary>Ordinary eyes don't see these.</summary>
    public static bool IsGhost(int imageId) => imageId is 42 or 43;

    public static bool IsFairy(int imageId) => imageId is 3 or 31;

    public static bool IsSuccubus(int imageId) => imageId is 2 or 35;
}
