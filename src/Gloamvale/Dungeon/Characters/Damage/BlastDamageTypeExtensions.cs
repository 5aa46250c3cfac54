namespace InGame;

public static class BlastDamageTypeExtensions
{
    /// <summary>Reads the number of a skill. Traps and wands read theirs with <see cref="Utils.ConvertBlastDamageType"/>.</summary>
    public static BlastDamageType From(int masterValue) => masterValue == 1 ? BlastDamageType.HpHalf : BlastDamageType.Hp1;
}
