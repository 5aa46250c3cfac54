/*
 * Casts optional values and optional arrays up or down a type hierarchy, passing their presence on
 * unchanged.
 */
namespace PvCommon;

/// <summary>Sees optional values as those of a base type or, checked, of a derived one.</summary>
public static class Optional
{
    public static Optional<TBase> Upcast<TDerived, TBase>(this Optional<TDerived> optional)
        where TDerived : TBase => new(optional.GetValueOrDefault(), optional.HasValue);

    /// <summary>
    /// Null skips the cast, which would fail for a value type, and becomes default; the flag is
    /// copied, so a present null stays present.
    /// </summary>
    public static Optional<TDerived> Downcast<TBase, TDerived>(this Optional<TBase> optional)
        where TDerived : TBase =>
        new(optional.GetValueOrDefault() is { } value ? (TDerived)value : default, optional.HasValue);

    /// <summary>
    /// The result shares both the item array and the presence bits with its source.
    /// </summary>
    public static OptionalArray<TBase> Upcast<TDerived, TBase>(this OptionalArray<TDerived> array)
        where TBase : class
        where TDerived : class, TBase => new(array.Items, array.Presence);

    public static OptionalArray<TDerived> Downcast<TBase, TDerived>(this OptionalArray<TBase> array)
        where TBase : class
        where TDerived : class, TBase => new(array.Items.Downcast<TBase, TDerived>(), array.Presence);
}
