namespace InGame;

/// <summary>What a hurt enemy does about it.</summary>
public enum EnemyPassiveAct
{
    None = 0,
    Blast = 1,
    Division = 2,
    Warp = 3,
}
