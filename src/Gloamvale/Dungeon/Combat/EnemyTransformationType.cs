namespace InGame;

/// <summary>Which kinds a transformed monster may turn into.</summary>
public enum EnemyTransformationType
{
    Dungeon = 0,
    FloorPopupOnly = 1,
}
