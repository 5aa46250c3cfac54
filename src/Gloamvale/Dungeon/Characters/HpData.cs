namespace InGame;

public readonly record struct HpData(int Hp, int MaxHp);
