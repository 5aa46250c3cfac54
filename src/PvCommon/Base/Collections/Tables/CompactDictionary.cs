using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace GeneratedCommon.Collections;

/// <summary>
/// An add-only hash table for fast lookups. It is sized once and must never get more entries than that. Lookups need no
/// lock while one other thread adds. Copies share their entries.
/// </summary>
public readonly struct CompactDictionary<TKey, TValue, TComparer> : IEnumerable<KeyValuePair<TKey, TValue>>
    where TKey : notnull
    where TComparer : struct, IEqualityComparer<TKey>
{
    private const int MaxCapacity = 1 << 29;

    // Odd, so that a chain meets every bucket of a power of two.
    private const int Skip = 655_883;

    private readonly Bucket[] _buckets;

    public CompactDictionary(int capacity)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(capacity, MaxCapacity);
        _buckets = new Bucket[PowerOf2(2 * capacity)];
    }

    /// <summary>Reads the pairs twice: once to count them.</summary>
    public CompactDictionary(IEnumerable<KeyValuePair<TKey, TValue>> values)
        : this(values.Count())
    {
        foreach (var (key, value) in values)
        {
            Add(key, value);
        }
    }

    /// <summary>True for a default value, which can't be asked anything else.</summary>
    public bool IsNull => _buckets == null;

    /// <summary>The values by reference, so that they can be changed in place.</summary>
    public RefValueEnumerable RefValues => new(_buckets);

    /// <summary>The smallest power of two that is at least the number.</summary>
    public static int PowerOf2(int x) => x <= 1 ? 1 : (int)BitOperations.RoundUpToPowerOf2((uint)x);

    /// <summary>Doesn't look for the key first: of equal keys, lookups find the one added first.</summary>
    public void Add(TKey key, TValue value)
    {
        var index = default(TComparer).GetHashCode(key);
        for (var i = 0; i < _buckets.Length; i++, index += Skip)
        {
            ref var bucket = ref GetBucket(index);
            if (!bucket.HasValue)
            {
                bucket.Fill(key, value);
                return;
            }
        }

        throw CreateFullError();
    }

    public bool TryGet(TKey key, [MaybeNullWhen(false)] out TValue value) => TryGet<TKey, SameKeyComparer>(key, out value);

    /// <summary>Looks for a key given in another form, such as a piece of the input buffer.</summary>
    public bool TryGet<TOtherKey, TAsymmetricComparer>(TOtherKey key, [MaybeNullWhen(false)] out TValue value)
        where TAsymmetricComparer : struct, IAsymmetricEqualityComparer<TKey, TOtherKey>
    {
        ref var bucket = ref Find<TOtherKey, TAsymmetricComparer>(key, out var isFound);
        value = isFound ? bucket.Value : default;
        return isFound;
    }

    public TValue Get(TKey key) =>
        TryGet(key, out var value) ? value : throw new KeyNotFoundException($"Type was not found, Type: {key}");

    /// <summary>The place of the key's value, which is added when it is missing.</summary>
    public ref TValue? RefValue(TKey key)
    {
        ref var bucket = ref Find<TKey, SameKeyComparer>(key, out var isFound);
        if (!isFound)
        {
            bucket.Fill(key, default);
        }

        return ref bucket.Value;
    }

    /// <summary>The entries in the order of their hashes, which differs between runs for texts.</summary>
    public Enumerator GetEnumerator() => new(_buckets);

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>The bucket of the key, or the empty one where its chain ends.</summary>
    private ref Bucket Find<TOtherKey, TAsymmetricComparer>(TOtherKey key, out bool isFound)
        where TAsymmetricComparer : struct, IAsymmetricEqualityComparer<TKey, TOtherKey>
    {
        var comparer = default(TAsymmetricComparer);
        var index = comparer.GetHashCode2(key);
        for (var i = 0; i < _buckets.Length; i++, index += Skip)
        {
            ref var bucket = ref GetBucket(index);
            // Asked once only: another thread may fill the bucket at any time.
            isFound = bucket.HasValue;
            if (!isFound || comparer.Equals(bucket.Key, key))
            {
                return ref bucket;
            }
        }

        throw CreateFullError();
    }

    private ref Bucket GetBucket(int index) => ref _buckets[index & (_buckets.Length - 1)];

    private static InvalidOperationException CreateFullError() =>
        new("The dictionary is full. Create it for as many entries as it will get.");

    public readonly struct RefValueEnumerable
    {
        private readonly Bucket[] _buckets;

        internal RefValueEnumerable(Bucket[] buckets) => _buckets = buckets;

        public RefValueEnumerator GetEnumerator() => new(_buckets);
    }

    public struct RefValueEnumerator
    {
        private Enumerator _entries;

        internal RefValueEnumerator(Bucket[] buckets) => _entries = new(buckets);

        public readonly ref TValue? Current => ref _entries.Bucket.Value;

        public bool MoveNext() => _entries.MoveNext();
    }

    public struct Enumerator : IEnumerator<KeyValuePair<TKey, TValue>>
    {
        private readonly Bucket[] _buckets;
        private int _index = -1;

        internal Enumerator(Bucket[] buckets) => _buckets = buckets;

        public readonly KeyValuePair<TKey, TValue> Current => Bucket.ToKeyValuePair();

        readonly object IEnumerator.Current => Current;

        internal readonly ref Bucket Bucket => ref _buckets[_index];

        public bool MoveNext()
        {
            while (_index < _buckets.Length && ++_index < _buckets.Length)
            {
                if (_buckets[_index].HasValue)
                {
                    return true;
                }
            }

            return false;
        }

        public readonly void Reset() => throw new NotSupportedException();

        public readonly void Dispose()
        {
        }
    }

    internal struct Bucket
    {
        public TKey Key;
        public TValue? Value;
        private bool _hasValue;

        public readonly bool HasValue => Volatile.Read(in _hasValue);

        public readonly KeyValuePair<TKey, TValue> ToKeyValuePair() => new(Key, Value!);

        public void Fill(TKey key, TValue? value)
        {
            Key = key;
            Value = value;
            // Last, so that a lookup on another thread sees the whole entry or none.
            Volatile.Write(ref _hasValue, true);
        }
    }

    private readonly struct SameKeyComparer : IAsymmetricEqualityComparer<TKey, TKey>
    {
        public bool Equals(TKey x, TKey y) => default(TComparer).Equals(x, y);

        public int GetHashCode1(TKey x) => default(TComparer).GetHashCode(x);

        public int GetHashCode2(TKey y) => default(TComparer).GetHashCode(y);
    }
}
