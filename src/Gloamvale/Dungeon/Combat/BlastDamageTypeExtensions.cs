namespace InGame;

public static class BlastDamageTypeExtensions
{
    /// <summary>Unlike <see cref="Utils.ConvertBlastDamageType"/>, it takes only 1 for a half.</summary>
    public static BlastDamageType From(int masterValue) => masterValue == 1 ? BlastDamageType.HpHalf : BlastDamageType.Hp1;
}
