namespace GeneratedCommon;

/// <summary>Dictionary look-ups that answer the default for a missing key, and adding or updating in one step.</summary>
public static class Extensions
{
    public static TValue? Get<TKey, TValue>(this IDictionary<TKey, TValue> dic, TKey key) =>
        dic.TryGetValue(key, out var value) ? value : default;

    /// <summary>The sequence stored under the key; null when there is none. An element of another type fails when read.</summary>
    public static IEnumerable<T>? OfType<T>(this IDictionary<string, object> dic, string key) =>
        (dic.Get(key) as IEnumerable<object>)?.Cast<T>();

    public static TValue AddOrUpdate<TKey, TValue>(
        this IDictionary<TKey, TValue> dic, TKey key, TValue addValue, Func<TKey, TValue, TValue> updateValueFactory) =>
        dic.AddOrUpdate(key, _ => addValue, updateValueFactory);

    public static TValue AddOrUpdate<TKey, TValue>(
        this IDictionary<TKey, TValue> dic,
        TKey key,
        Func<TKey, TValue> addValueFactory,
        Func<TKey, TValue, TValue> updateValueFactory) =>
        dic[key] = dic.TryGetValue(key, out var value) ? updateValueFactory(key, value) : addValueFactory(key);
}
