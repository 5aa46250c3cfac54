/*
 * Gives sequences and lists their indexed form. A null source throws at the call, not later during
 * the enumeration.
 */
namespace GeneratedCommon.Common;

public static class TupleExtensions
{
    public static IndexedEnumerable<T> Indexed<T>(this IEnumerable<T> source) =>
        new(source ?? throw new ArgumentNullException(nameof(source)));

    public static IndexedListEnumerable<T> Indexed<T>(this IReadOnlyList<T> source) =>
        new(source ?? throw new ArgumentNullException(nameof(source)));
}
