using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;
using GeneratedCommon.Perf.Serialization;

namespace GeneratedCommon.CommonTypes;

/// <summary>A table whose values can be changed in place. A missing key reads as the default, and a present one is overwritten.</summary>
/// <remarks>It is walked in the order of insertion; a new key takes the place of the one that was removed last.</remarks>
[Fast]
public class Map<TKey, TValue> : IEnumerable<KeyValuePair<TKey, TValue>>, ISerializable
    where TKey : struct, IEquatable<TKey>
{
    private Dictionary<TKey, TValue> _entries;

    public Map() => _entries = [];

    public Map(int capacity)
    {
        if (capacity < 0)
        {
            MapHelpers.ThrowCapacityArgumentOutOfRangeException();
        }

        _entries = new(MapHelpers.PowerOf2(capacity));
    }

    public static IActivator Activator => default(Shapes);

    public int Count => _entries.Count;

    public int Discriminator => 0;

    [MaybeNull]
    public TValue this[TKey key]
    {
        get => _entries.GetValueOrDefault(key);
        set => _entries[key] = value;
    }

    /// <summary>Only int keys can stand in a path.</summary>
    public static void TypeCheck()
    {
        if (typeof(TKey) != typeof(int))
        {
            throw new NotSupportedException($"A path can't name a key of the type {typeof(TKey)}.");
        }
    }

    public void Add(TKey key, TValue value) => this[key] = value;

    public bool Remove(TKey key) => _entries.Remove(key);

    /// <summary>Also gives up its memory.</summary>
    public void Clear() => _entries = [];

    public bool ContainsKey(TKey key) => _entries.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => _entries.TryGetValue(key, out value);

    /// <summary>The place of a value, until the next key is added.</summary>
    public ref TValue GetOrAddValueRef(TKey key) => ref CollectionsMarshal.GetValueRefOrAddDefault(_entries, key, out _)!;

    /// <summary>The place of a value, or a null reference.</summary>
    public ref TValue GetOrNullRef(TKey key) => ref CollectionsMarshal.GetValueRefOrNullRef(_entries, key);

    /// <summary>The same, but it refuses the default key.</summary>
    public ref TValue ItemRef(TKey key)
    {
        if (key.Equals(default))
        {
            MapHelpers.ThrowKeyArgumentNullException();
        }

        return ref GetOrNullRef(key);
    }

    public virtual void Serialize(ref Formatter f, Indexes i)
    {
        if (i.Length > 0)
        {
            var named = this[GetKey(i)];
            f.Write(ref named, i.Shift());
            return;
        }

        f.Write(Count);
        foreach (var entry in _entries)
        {
            var (key, value) = entry;
            f.Write(ref key, default);
            f.Write(ref value, default);
        }
    }

    /// <summary>Keeps the entries that the input doesn't name.</summary>
    public virtual void Deserialize(ref Parser p, Indexes i)
    {
        if (i.Length > 0)
        {
            var named = this[GetKey(i)];
            p.Read(ref named, i.Shift());
            this[GetKey(i)] = named!;
            return;
        }

        for (p.ReadCount(out var left); left > 0; left--)
        {
            (TKey key, TValue value) = (default, default!);
            p.Read(ref key, default);
            p.Read(ref value, default);
            this[key] = value;
        }
    }

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => _entries.GetEnumerator();

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static TKey GetKey(Indexes i)
    {
        TypeCheck();
        return (TKey)(object)i[0];
    }

    public readonly struct Shapes : SActivator<Map<TKey, TValue>>, SRead<Map<TKey, TValue>?>, SWrite<Map<TKey, TValue>?>, IActivator
    {
        public Map<TKey, TValue> CreateInstance(int discriminator) => [];

        public bool Read(ref Parser p, ref Map<TKey, TValue>? x, Indexes i) => p.ReadClass<Map<TKey, TValue>, Shapes>(ref x, i);

        public void Write(ref Formatter f, ref Map<TKey, TValue>? x, Indexes i) => f.WriteClass(ref x, i);

        object IActivator.CreateInstance(int discriminator) => CreateInstance(discriminator);
    }
}
