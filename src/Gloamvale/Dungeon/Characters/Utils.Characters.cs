namespace InGame;

public static partial class Utils
{
    /// <summary>Reads the number of a trap or wand. Skills read theirs with <see cref="BlastDamageTypeExtensions.From"/>.</summary>
    public static BlastDamageType ConvertBlastDamageType(int masterValue) =>
        masterValue == 0 ? BlastDamageType.Hp1 : BlastDamageType.HpHalf;
}
