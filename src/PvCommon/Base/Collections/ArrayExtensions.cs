using System.Diagnostics.CodeAnalysis;

namespace PvCommon;

public static class ArrayExtensions
{
    public static TResult[] ArraySelect<TSource, TResult>(this TSource[] source, Func<TSource, TResult> selector) =>
        Array.ConvertAll(source, selector.Invoke);

    /// <summary>The same array where it already has the derived type, else a checked copy.</summary>
    [return: NotNullIfNotNull(nameof(array))]
    public static TDerived[]? Downcast<TBase, TDerived>(this TBase[]? array)
        where TBase : class
        where TDerived : class, TBase =>
        array switch
        {
            null => null,
            TDerived[] derived => derived,
            _ => Array.ConvertAll(array, x => (TDerived)x),
        };
}
