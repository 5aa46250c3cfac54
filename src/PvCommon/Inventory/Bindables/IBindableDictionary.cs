using System.ComponentModel;
using System.Diagnostics.CodeAnalysis;

namespace GeneratedCommon.Data;

/// <summary>Values by key. It tells when one comes or goes, and passes on their property changes with the value as sender.</summary>
public interface IBindableDictionary<TKey, TValue> : INotifyPropertyChanged, INotifyCollectionAddRemove<TValue>, IDisposable
{
    IEnumerable<TKey> Keys { get; }

    TValue this[TKey key] { get; }

    bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value);
}
