namespace InGame;

/// <summary>Why hit points were lost. The source is a kind of enemy, item or trap; 0 for none.</summary>
public readonly record struct DamageCause(CauseType Type, int SourceMasterId, CauseAttribute CauseAttribute = CauseAttribute.None)
{
    public bool DisallowEnemyDivision => CauseAttribute.HasFlag(CauseAttribute.DisallowEnemyDivision);

    public bool DisallowEnemyBlast => CauseAttribute.HasFlag(CauseAttribute.DisallowEnemyBlast);

    public bool IsItemDropPromised => Type == CauseType.EnemyDirectAttackReflection;
}
