/*
 * Keeps items in a list and, beside it, a dictionary from each key to the item's position in that
 * list. Lookups by key go through the dictionary to the list, so both must change together: Add
 * and RemoveAt adjust the positions, while Reset and the constructors rebuild them all.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Collections;

/// <summary>A list whose items can also be reached by a number that each of them carries.</summary>
public sealed class IndexedList<TValue> : IEnumerable<TValue>
{
    /// <summary>
    /// Maps a key to a position in Values, not to the item itself.
    /// </summary>
    private readonly Dictionary<int, int> _index = [];
    private readonly Func<TValue, int> _keySelector;

    /// <summary>Uses this very list. After a change behind its back, call <see cref="Reset"/>.</summary>
    public IndexedList(IList<TValue> list, Func<TValue, int> keySelector)
    {
        (Values, _keySelector) = (list, keySelector);
        // Needs Values and the key selector, so both are assigned first.
        BuildIndex();
    }

    public IndexedList(IEnumerable<TValue> items, Func<TValue, int> keySelector)
        : this(items.ToList(), keySelector)
    {
    }

    public int Count => Values.Count;

    public bool IsReadOnly => false;

    public ICollection<int> Keys => _index.Keys;

    public IList<TValue> Values { get; }

    /// <summary>Reaches an item by its key. Writing to a missing key fails too.</summary>
    public TValue this[int key]
    {
        get => Values[IndexOf(key)];
        // Only the item is swapped; the key keeps its position.
        set => Values[IndexOf(key)] = value;
    }

    public TValue GetByKey(int key) => this[key];

    public TValue GetByIndex(int index) => Values[index];

    public TValue? GetOrDefault(int key) => ContainsKey(key) ? this[key] : default;

    public bool TryGetValue(int key, [MaybeNullWhen(false)] out TValue value)
    {
        value = GetOrDefault(key);
        // Asks for the key again instead of testing the value, because a stored item may itself be
        // the default.
        return ContainsKey(key);
    }

    public bool Contains(TValue item) => Values.Contains(item);

    public bool ContainsKey(int key) => _index.ContainsKey(key);

    /// <summary>
    /// Throws KeyNotFoundException for a missing key, and the indexer relies on that.
    /// </summary>
    public int IndexOf(int key) => _index[key];

    public void Add(TValue item) => Add(_keySelector(item), item);

    /// <summary>Replaces the item when the key is there already.</summary>
    public void Add(int key, TValue value)
    {
        if (ContainsKey(key))
        {
            this[key] = value;
            return;
        }

        Values.Add(value);
        // The item was just appended, so its position is the last one.
        _index[key] = Count - 1;
    }

    public bool Remove(int key)
    {
        var isThere = _index.TryGetValue(key, out var index);
        if (isThere)
        {
            RemoveAt(index);
        }

        return isThere;
    }

    public void RemoveAt(int index)
    {
        Values.RemoveAt(index);
        // Copied to an array first, because the loop changes the dictionary. Removing position 1
        // of 0, 1, 2 drops that key and moves position 2 to 1. The scan covers all keys, whatever
        // the index.
        foreach (var (key, position) in _index.Where(x => x.Value >= index).ToArray())
        {
            if (position == index)
            {
                _index.Remove(key);
            }
            else
            {
                _index[key] = position - 1;
            }
        }
    }

    public void Clear() => Reset([]);

    public void Reset(IEnumerable<TValue> items)
    {
        Values.Reset(items);
        BuildIndex();
    }

    public void CopyTo(KeyValuePair<int, TValue>[] array, int arrayIndex) => throw new NotSupportedException("Copy from Keys and Values.");

    public void CopyTo(TValue[] array, int arrayIndex) => throw new NotSupportedException("Copy from Values.");

    public IEnumerator<TValue> GetEnumerator() => Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private void BuildIndex()
    {
        _index.Clear();
        foreach (var (position, item) in Values.Index())
        {
            // When two items share a key, the later position wins, though both stay in Values.
            _index[_keySelector(item)] = position;
        }
    }
}
