namespace GeneratedCommon.ForIterator;

public static class NullableExtensions
{
    public static int?[] ToArray(this IEnumerable<int?> source) => Enumerable.ToArray(source);

    public static int?[] ToNullableArray(this IEnumerable<int?> source) => Enumerable.ToArray(source);

    /// <summary>The values that are there; nothing for a missing sequence.</summary>
    public static IEnumerable<int> Values(this IEnumerable<int?>? source) => source?.OfType<int>() ?? [];

    /// <inheritdoc cref="Values(IEnumerable{int?})"/>
    public static IEnumerable<double> Values(this IEnumerable<double?>? source) => source?.OfType<double>() ?? [];

    public static IEnumerable<int> Values(this IEnumerable<int>? source) => source ?? [];

    public static IEnumerable<double> Values(this IEnumerable<double>? source) => source ?? [];

    /// <summary>An array of the elements; null for a missing sequence.</summary>
    public static T[]? MaybeArray<T>(this IEnumerable<T>? source) => source?.ToArray();
}
