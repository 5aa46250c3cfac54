using System.Numerics;

namespace InGame;

/// <summary>How a character's sprite and its shadow stand on their cell.</summary>
/// <param name="ShadowScale">The size of the shadow.</param>
/// <param name="StandOffsetY">How far above the cell's middle the sprite stands.</param>
/// <param name="ShadowOffsetY">The same for the shadow.</param>
/// <param name="IsQuad">Whether the character covers 2 × 2 cells; its position is then the north-west one.</param>
/// <param name="ShadowZ">The shadow's depth, which doesn't follow the cell.</param>
public readonly record struct SSCharacterSetting(
    float ShadowScale, float StandOffsetY, float ShadowOffsetY, bool IsQuad = false, float ShadowZ = SSCharacterSetting.FloorZ)
{
    private const float FloorZ = 0.9999f;
    private const float HomeZ = 10000;
    private const float HomeStandOffset = 0.25f;

    public Vector3 StandPositionOffset => new(0, StandOffsetY, 0);

    public Vector3 ShadowPositionOffset => new(0, ShadowOffsetY, 0);

    private static float DungeonStandOffset => Config.GetCharacterStandPositionOffset().Y;

    public static SSCharacterSetting GetCharacterSetting(CharacterType type, int imageId) => type switch
    {
        CharacterType.HomePlayer => new(1, HomeStandOffset, HomeStandOffset, ShadowZ: HomeZ),
        CharacterType.Player => GetCharacterSettingDefault(),
        CharacterType.HomeEnemy => new(1, 0, 0, ShadowZ: HomeZ),
        CharacterType.HomeNpc => GetNpc(imageId, HomeStandOffset),
        CharacterType.Npc => GetNpc(imageId, DungeonStandOffset),
        _ => GetEnemy(imageId),
    };

    private static SSCharacterSetting GetCharacterSettingDefault() => new(1, DungeonStandOffset, DungeonStandOffset);

    private static SSCharacterSetting GetNpc(int imageId, float stand) => imageId switch
    {
        2 => new(1, stand + Utils.Dot2Size(5), stand),
        3 => new(1, stand, stand),
        4 => new(0.8f, stand, -8, ShadowZ: HomeZ),
        _ => new(0.68f, stand, Utils.Dot2Size(5)),
    };

    private static SSCharacterSetting GetEnemy(int imageId) => imageId switch
    {
        EnemyPicture.Devil => new(1.45f, Utils.Dot2Size(10), Utils.Dot2Size(8), IsQuad: true),
        EnemyPicture.DevilDragon => new(2.5f, Utils.Dot2Size(10), Utils.Dot2Size(22), IsQuad: true),
        26 or EnemyPicture.KingSlime or 71 => new(2, Utils.Dot2Size(8), Utils.Dot2Size(21), IsQuad: true),
        EnemyPicture.MetalKingSlime => new(1.45f, DungeonStandOffset, Utils.Dot2Size(18)),
        EnemyPicture.GeneralKnight => new(1.4f, DungeonStandOffset, Utils.Dot2Size(11), IsQuad: true),
        _ => GetCharacterSettingDefault(),
    };
}
