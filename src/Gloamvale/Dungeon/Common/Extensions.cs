using PvCommon.Randoms;

namespace InGame;

/// <summary>Operations on sequences and grids that the dungeon uses everywhere.</summary>
public static class Extensions
{
    private static readonly string[] LineSeparators = ["\r\n", "\n"];

    /// <summary>Takes exactly one draw, also from a single element.</summary>
    public static T Choose<T>(this IReadOnlyList<T> list, RandomBase random) => list[random.Next(list.Count)];

    public static T[] CollectNotNull<T>(this IEnumerable<T?> source)
        where T : class => [.. source.OfType<T>()];

    public static T[] Copy<T>(this T[] array) => [.. array];

    public static T[,] Copy<T>(this T[,] array) => (T[,])array.Clone();

    public static void Fill<T>(this T[,] array, T value)
    {
        for (var row = 0; row < array.GetLength(0); row++)
        {
            for (var col = 0; col < array.GetLength(1); col++)
            {
                array[row, col] = value;
            }
        }
    }

    public static TValue GetOrDefault<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> dictionary, TKey key, TValue defaultValue) =>
        dictionary.TryGetValue(key, out var value) ? value : defaultValue;

    /// <summary>Among equally large keys the last element wins, which decides enemy acts and so replays.</summary>
    public static T MaxBy<T>(this IEnumerable<T> source, Func<T, int> key) =>
        source.Aggregate((best, item) => key(best) > key(item) ? best : item);

    /// <inheritdoc cref="MaxBy{T}(IEnumerable{T}, Func{T, int})"/>
    public static T MinBy<T>(this IEnumerable<T> source, Func<T, int> key) =>
        source.Aggregate((best, item) => key(best) < key(item) ? best : item);

    /// <summary>A block of a grid; cells outside the grid get the default value.</summary>
    public static T[,] PartialCopy<T>(this T[,] array, int row, int col, int rows, int cols)
    {
        var copy = new T[rows, cols];
        for (var i = Math.Max(0, -row); i < rows && row + i < array.GetLength(0); i++)
        {
            for (var j = Math.Max(0, -col); j < cols && col + j < array.GetLength(1); j++)
            {
                copy[i, j] = array[row + i, col + j];
            }
        }

        return copy;
    }

    public static (T[] Matching, T[] Others) Partition<T>(this IEnumerable<T> source, Func<T, bool> predicate)
    {
        var groups = source.ToLookup(predicate);
        return ([.. groups[true]], [.. groups[false]]);
    }

    public static T Pop<T>(this List<T> list)
    {
        var last = list[^1];
        list.RemoveAt(list.Count - 1);
        return last;
    }

    /// <summary>Calls the function anew whenever the sequence is walked: make it an array where it draws.</summary>
    public static IEnumerable<T> RepeatFunc<T>(int n, Func<T> function)
    {
        for (var i = 0; i < n; i++)
        {
            yield return function();
        }
    }

    public static T SafeGet<T>(this T[]? array, int index, T defaultValue) =>
        array is not null && (uint)index < (uint)array.Length ? array[index] : defaultValue;

    public static string[] SplitLines(this string text) => text.Split(LineSeparators, StringSplitOptions.None);

    /// <summary>Whether the value holds all of the flags.</summary>
    public static bool HasFlag(this Enum value, Enum flags)
    {
        if (value.GetType() != flags.GetType())
        {
            throw new ArgumentException($"対象の型が違う {value.GetType().Name} : {flags.GetType().Name}");
        }

        var bits = Convert.ToUInt64(flags);
        return (Convert.ToUInt64(value) & bits) == bits;
    }
}
