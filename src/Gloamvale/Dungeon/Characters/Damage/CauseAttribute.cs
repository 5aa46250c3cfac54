namespace InGame;

/// <summary>What a hurt enemy may not do about it.</summary>
[Flags]
public enum CauseAttribute
{
    None = 0,
    DisallowEnemyDivision = 1,
    DisallowEnemyBlast = 2,
}
