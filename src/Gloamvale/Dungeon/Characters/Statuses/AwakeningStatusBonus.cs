namespace InGame;

/// <summary>What an awakened character's attack and defence gain.</summary>
public readonly record struct AwakeningStatusBonus(int Atk, int Def);
