namespace GeneratedCommon.Collections;

public static class EnumerableEx
{
    /// <summary>The pairs of neighbours: one fewer than there are elements.</summary>
    public static IEnumerable<(T First, T Second)> Adjacent2<T>(this IEnumerable<T> source)
    {
        using var items = source.GetEnumerator();
        if (!items.MoveNext())
        {
            yield break;
        }

        for (var previous = items.Current; items.MoveNext(); previous = items.Current)
        {
            yield return (previous, items.Current);
        }
    }

    /// <summary>The pairs of neighbours, with a default value before the first element.</summary>
    public static IEnumerable<(T? First, T? Second)> Adjacent2First<T>(this IEnumerable<T> source) =>
        Adjacent2(source.Prepend<T?>(default));

    /// <summary>The pairs of neighbours, with a default value after the last element.</summary>
    public static IEnumerable<(T? First, T? Second)> Adjacent2Last<T>(this IEnumerable<T> source) =>
        Adjacent2(source.Append<T?>(default));

    /// <summary>Projects a sequence into several arrays in one pass.</summary>
    public static (T1[] First, T2[] Second) SelectToArray<T, T1, T2>(
        this IEnumerable<T> source, Func<T, T1> selector1, Func<T, T2> selector2)
    {
        var rows = source.Select(x => (selector1(x), selector2(x))).ToArray();
        return (Array.ConvertAll(rows, x => x.Item1), Array.ConvertAll(rows, x => x.Item2));
    }

    /// <inheritdoc cref="SelectToArray{T, T1, T2}"/>
    public static (T1[] First, T2[] Second, T3[] Third) SelectToArray<T, T1, T2, T3>(
        this IEnumerable<T> source, Func<T, T1> selector1, Func<T, T2> selector2, Func<T, T3> selector3)
    {
        var (first, rest) = source.SelectToArray(selector1, x => (selector2(x), selector3(x)));
        return (first, Array.ConvertAll(rest, x => x.Item1), Array.ConvertAll(rest, x => x.Item2));
    }

    /// <inheritdoc cref="SelectToArray{T, T1, T2}"/>
    public static (T1[] First, T2[] Second, T3[] Third, T4[] Fourth) SelectToArray<T, T1, T2, T3, T4>(
        this IEnumerable<T> source,
        Func<T, T1> selector1,
        Func<T, T2> selector2,
        Func<T, T3> selector3,
        Func<T, T4> selector4)
    {
        var (first, second, rest) = source.SelectToArray(selector1, selector2, x => (selector3(x), selector4(x)));
        return (first, second, Array.ConvertAll(rest, x => x.Item1), Array.ConvertAll(rest, x => x.Item2));
    }
}
