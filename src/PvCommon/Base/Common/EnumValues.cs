namespace PvCommon;

/// <summary>All values of an enumeration, asked for once. Don't change the array.</summary>
public static class EnumValues<T>
    where T : struct, Enum
{
    public static readonly T[] Values = Enum.GetValues<T>();
}
