namespace GeneratedCommon.CommonTypes;

public static class ComparableExtensions
{
    /// <summary>Whether <paramref name="other"/> stands in the relation to this threshold.</summary>
    public static bool Evaluate<T>(this T value, T other, Comparison comparison)
        where T : struct, IComparable<T> => comparison.HasFlag(value.CompareTo(other) switch
        {
            < 0 => Comparison.Greater,
            0 => Comparison.Equal,
            > 0 => Comparison.Less,
        });
}
