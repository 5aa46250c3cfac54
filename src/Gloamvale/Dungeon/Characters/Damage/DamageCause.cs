namespace InGame;

/// <summary>Why hit points were lost, and to which kind of enemy, item or trap; 0 stands for none.</summary>
public readonly record struct DamageCause(CauseType Type, int SourceMasterId, CauseAttribute CauseAttribute = CauseAttribute.None)
{
    public bool DisallowEnemyDivision => CauseAttribute.HasFlag(CauseAttribute.DisallowEnemyDivision);

    public bool DisallowEnemyBlast => CauseAttribute.HasFlag(CauseAttribute.DisallowEnemyBlast);

    public bool IsItemDropPromised => Type == CauseType.EnemyDirectAttackReflection;

    /// <summary>Reads what <see cref="ToInterruptionData"/> has written.</summary>
    public static DamageCause From(int value) => new((CauseType)(value >> 16), value & 0xFFFF);

    /// <summary>Packs the cause for a record, without its attribute.</summary>
    public int ToInterruptionData() => ((int)Type << 16) | SourceMasterId;
}
