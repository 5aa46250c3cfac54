namespace InGame;

/// <summary>What a blow does.</summary>
public readonly record struct DirectDamageResult(int Damage, bool IsMiss)
{
    public bool IsHit => !IsMiss;
}
