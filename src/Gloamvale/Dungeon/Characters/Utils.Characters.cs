namespace InGame;

public static partial class Utils
{
    /// <summary>What the explosions of skills, bombers and time bombs leave, by their number in the tables.</summary>
    public static BlastDamageType ConvertBlastDamageType(int masterValue) =>
        masterValue == 0 ? BlastDamageType.Hp1 : BlastDamageType.HpHalf;
}
