/*
 * Keeps one count per key in a dictionary sorted by the comparer. Add raises the count of a known
 * key; a new key starts at 1, is announced through KeyAdded and may then cause a trim. Subscribers
 * are called during Add, so they see the table before that trim.
 */
using System.Collections;
using System.Reactive.Subjects;

namespace PvCommon.Diagnostics;

/// <summary>Counts items by a key. Above the threshold, a new key drives out the smallest one.</summary>
public sealed class CountTable<T, TKey>(
    Func<T, TKey> keySelector, IComparer<TKey>? keyComparer = null, int? trimThreshold = null)
    : IEnumerable<KeyValuePair<TKey, long>>
    where TKey : notnull
{
    private readonly SortedDictionary<TKey, long> _counts = new(keyComparer);
    private readonly Subject<Null?> _keyAdded = new();

    public IReadOnlyCollection<TKey> Keys => _counts.Keys;

    public IReadOnlyCollection<long> Values => _counts.Values;

    public IObservable<Null?> KeyAdded => _keyAdded;

    public void Add(T value)
    {
        var key = keySelector(value);
        if (_counts.TryGetValue(key, out var count))
        {
            _counts[key] = count + 1;
            return;
        }

        _counts.Add(key, 1);
        _keyAdded.OnNext(null);
        // Without a threshold this comparison is false and nothing is trimmed. The smallest key
        // goes, whatever its count, even the new one: with threshold 2 and keys 1 and 2, adding 0
        // removes 0 again.
        if (_counts.Count > trimThreshold)
        {
            _counts.Remove(_counts.First().Key);
        }
    }

    public bool Remove(TKey key) => _counts.Remove(key);

    public void Clear() => _counts.Clear();

    public IEnumerator<KeyValuePair<TKey, long>> GetEnumerator() => _counts.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
