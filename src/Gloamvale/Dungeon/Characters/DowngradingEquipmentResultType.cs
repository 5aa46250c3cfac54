namespace InGame;

/// <summary>What became of equipment that was to be weakened.</summary>
public enum DowngradingEquipmentResultType
{
    /// <summary>Nothing was equipped there.</summary>
    None = 0,
    LowerLimit = 1,
    Guarded = 2,
    Downgraded = 3,
}
