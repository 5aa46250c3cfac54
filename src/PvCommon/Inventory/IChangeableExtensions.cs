using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>Applies one received difference, whose type only its property knows.</summary>
public static class IChangeableExtensions
{
    private static readonly ActionDisposable[] EmptyDisposables = [];

    /// <summary>
    /// Applies one change, an array of changes or nothing. The results tell of them, in their order, when the whole
    /// difference is applied.
    /// </summary>
    /// <exception cref="InvalidCastException">The difference is meant for another type of item.</exception>
    public static ActionDisposable[] Change<T>(this IChangeable<T> x, object? difference)
    {
        var args = difference switch
        {
            null => [],
            Array array => (IInventoryItemChangedArg<T>[])array,
            _ => [(IInventoryItemChangedArg<T>)difference],
        };

        return x.ChangeAll(args, deferred: true) is { Count: > 0 } publications ? [.. publications] : EmptyDisposables;
    }
}
