using System.ComponentModel;
using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.ApplicationModel;

namespace GeneratedCommon.Data;

/// <summary>A value can be looked up while its coming or going is told. A handler that throws is reported and stops nobody.</summary>
public sealed class BindableDictionary<TKey, TValue> : IBindableDictionary<TKey, TValue>, IPropertyChangedProxy
    where TKey : notnull
    where TValue : IPropertyChangedSource
{
    private readonly Dictionary<TKey, TValue> _dictionary = [];

    public event Action<ChangeType, TValue?>? ItemChanged;

    public event PropertyChangedEventHandler? PropertyChanged;

    public IEnumerable<TKey> Keys => _dictionary.Keys;

    public IEnumerable<TValue> Values => _dictionary.Values;

    public TValue this[TKey key]
    {
        get => _dictionary[key];
        set
        {
            if (TryGetValue(key, out var old))
            {
                OnRemove(old);
            }

            _dictionary[key] = value;
            OnAdd(value);
        }
    }

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => _dictionary.TryGetValue(key, out value);

    public void Add(TKey key, TValue value)
    {
        _dictionary.Add(key, value);
        OnAdd(value);
    }

    /// <summary>Gives the removed value, if there was one.</summary>
    public TValue? Remove(TKey key)
    {
        if (TryGetValue(key, out var value))
        {
            OnRemove(value);
            _dictionary.Remove(key);
        }

        return value;
    }

    public void Clear()
    {
        Values.ToList().ForEach(OnRemove);
        _dictionary.Clear();
    }

    /// <summary>Only a mark for the handlers: changes are still told one by one.</summary>
    public void StartBulkUpdate() => Announce(ChangeType.StartBulkUpdate, default);

    public void EndBulkUpdate() => Announce(ChangeType.EndBulkUpdate, default);

    /// <summary>Lets go of the values without telling, and drops the handlers of property changes.</summary>
    public void Dispose()
    {
        foreach (var value in Values)
        {
            value.SetProxy(null);
        }

        _dictionary.Clear();
        PropertyChanged = null;
    }

    void IPropertyChangedProxy.OnPropertyChanged(object sender, PropertyChangedEventArgs e)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(PropertyChanged))
        {
            Application.Current.Invoke(() => handler(sender, e));
        }
    }

    private void OnAdd(TValue value)
    {
        Announce(ChangeType.Add, value);
        value.SetProxy(this);
    }

    private void OnRemove(TValue value)
    {
        value.SetProxy(null);
        Announce(ChangeType.Remove, value);
    }

    private void Announce(ChangeType type, TValue? value)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(ItemChanged))
        {
            Application.Current.Invoke(() => handler(type, value));
        }
    }
}
