/*
 * Looks up keys and returns a fallback instead of throwing when a key is missing.
 */
namespace GeneratedCommon.Data;

public static class BindableDictionaryExtensions
{
    public static TValue? GetValueOrDefault<TKey, TValue>(this IBindableDictionary<TKey, TValue> dictionary, TKey key) =>
        dictionary.TryGetValue(key, out var value) ? value : default;

    /// <summary>
    /// A missing key gives null, so a stored 0 can be told from no entry, which GetValueOrDefault
    /// cannot do for an int.
    /// </summary>
    public static TValue? GetValueOrNull<TKey, TValue>(this IBindableDictionary<TKey, TValue> dictionary, TKey key)
        where TValue : struct => dictionary.TryGetValue(key, out var value) ? value : null;
}
