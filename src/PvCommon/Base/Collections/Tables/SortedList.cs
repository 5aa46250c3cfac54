/*
 * Keeps two lists in step: the value at an index belongs to the key at the same index, and the
 * keys stay strictly ascending by TComparer. Lookups by key go through one binary search, which
 * gives either the place of the key or the complement of the place where it belongs. Add and the
 * indexer insert at that place, so the order holds without sorting again, but the entries behind
 * it have to move.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace GeneratedCommon.Collections;

/// <summary>A map whose keys and values lie side by side in key order, so that both can be read without copying.</summary>
public sealed class SortedList<TKey, TValue, TComparer>
    where TComparer : struct, IComparer<TKey>
{
    private readonly List<TKey> _keys = [];
    private readonly List<TValue> _values = [];

    public SortedList(int capacity = 0) =>
        Capacity = capacity >= 0 ? capacity : throw new ArgumentOutOfRangeException(nameof(capacity), capacity, SR.ArgumentOutOfRange_NeedNonNegNum);

    public SortedList(IDictionary<TKey, TValue> dictionary)
        : this((dictionary ?? throw new ArgumentNullException(nameof(dictionary))).Count)
    {
        // The entries come in ascending order, so each is appended at Count and nothing has to
        // move. Keys that differ for the dictionary can still be equal for TComparer, as "a" and
        // "A" are when case is ignored; ContainsKey catches the second one.
        foreach (var (key, value) in dictionary.OrderBy(static x => x.Key, default(TComparer)))
        {
            Insert(ContainsKey(key) ? throw new ArgumentException(SR.Argument_AddingDuplicate) : Count, key, value);
        }
    }

    public int Count => _keys.Count;

    public int Capacity
    {
        get => _keys.Capacity;
        // The check runs before either list is touched, so a value below Count leaves both as they
        // were.
        set => _keys.Capacity = _values.Capacity =
            value >= Count ? value : throw new ArgumentOutOfRangeException(nameof(value), value, SR.ArgumentOutOfRange_SmallCapacity);
    }

    /// <summary>
    /// A view of the list's own storage. An insertion that makes the list grow moves the entries
    /// elsewhere, so take the span again after a change.
    /// </summary>
    public ReadOnlySpan<TKey> Keys => CollectionsMarshal.AsSpan(_keys);

    public ReadOnlySpan<TValue> Values => CollectionsMarshal.AsSpan(_values);

    public TValue this[TKey key]
    {
        get => TryGetValue(key, out var value) ? value : throw new KeyNotFoundException(SR.Format(SR.Arg_KeyNotFoundWithKey, key));
        set
        {
            var index = BinarySearch(key);
            if (index >= 0)
            {
                _values[index] = value;
            }
            else
            {
                Insert(~index, key, value);
            }
        }
    }

    public void Add(TKey key, TValue value)
    {
        var index = BinarySearch(key);
        Insert(index < 0 ? ~index : throw new ArgumentException(SR.Argument_AddingDuplicate, nameof(key)), key, value);
    }

    public bool ContainsKey(TKey key) => IndexOfKey(key) >= 0;

    public bool ContainsValue(TValue value) => IndexOfValue(value) >= 0;

    /// <summary>
    /// Complements are negative, such as -1 for place 0 and -3 for place 2, and Max turns them all
    /// into -1.
    /// </summary>
    public int IndexOfKey(TKey key) => Math.Max(BinarySearch(key), -1);

    public int IndexOfValue(TValue value) => _values.IndexOf(value);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        var index = IndexOfKey(key);
        value = index >= 0 ? _values[index] : default;
        return index >= 0;
    }

    public bool Remove(TKey key)
    {
        var index = IndexOfKey(key);
        if (index >= 0)
        {
            RemoveAt(index);
        }

        return index >= 0;
    }

    public void RemoveAt(int index)
    {
        // As uint, -1 becomes 4294967295, so one comparison rejects negative indexes too, before
        // either list loses an entry.
        if ((uint)index >= Count)
        {
            throw new ArgumentOutOfRangeException(nameof(index), index, SR.ArgumentOutOfRange_Index);
        }

        _keys.RemoveAt(index);
        _values.RemoveAt(index);
    }

    public void Clear()
    {
        _keys.Clear();
        _values.Clear();
    }

    /// <summary>
    /// For a missing key this gives the complement of the next larger key's index, or of Count when
    /// there is none: 5 in 3, 7 gives -2, and ~-2 is 1.
    /// </summary>
    private int BinarySearch(TKey key) => Keys.BinarySearch(key, default(TComparer));

    private void Insert(int index, TKey key, TValue value)
    {
        _keys.Insert(index, key);
        _values.Insert(index, value);
    }

    private static class SR
    {
        public const string ArgumentOutOfRange_NeedNonNegNum = "need non negative number";
        public const string Argument_AddingDuplicate = "adding a duplicate key";
        public const string ArgumentOutOfRange_SmallCapacity = "small capacity";
        public const string Arg_KeyNotFoundWithKey = "key not found with {0}";
        public const string ArgumentOutOfRange_Index = "indexe out of range";

        public static string Format(string format, object? arg) => string.Format(format, arg);
    }
}
