using System.ComponentModel;
using System.Reactive.Disposables;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows a property now and after each change. What showing a value has created ends with that value.</summary>
public sealed class Binding : IDisposable
{
    private readonly INotifyPropertyChanged? _source;
    private readonly string _propertyName;
    private readonly Action<CompositeDisposable> _onPropertyChanged;
    private CompositeDisposable _value = [];

    /// <param name="source">Has the property. If it announces no changes, the property is shown once.</param>
    /// <param name="propertyName">Its name.</param>
    /// <param name="onPropertyChanged">Shows the value. What it adds to its argument is disposed before the next one.</param>
    public Binding(object source, string propertyName, Action<CompositeDisposable> onPropertyChanged)
    {
        ArgumentNullException.ThrowIfNull(source);
        ArgumentNullException.ThrowIfNull(propertyName);
        ArgumentNullException.ThrowIfNull(onPropertyChanged);
        (_source, _propertyName, _onPropertyChanged) = (source as INotifyPropertyChanged, propertyName, onPropertyChanged);
        onPropertyChanged(_value);
        _source?.PropertyChanged += OnPropertyChanged;
    }

    /// <inheritdoc cref="Binding(object, string, Action{CompositeDisposable})"/>
    public Binding(object source, string propertyName, Action onPropertyChanged)
        : this(source, propertyName, onPropertyChanged is null ? null! : _ => onPropertyChanged())
    {
    }

    public void Dispose()
    {
        _source?.PropertyChanged -= OnPropertyChanged;
        _value.Dispose();
    }

    /// <summary>Shows several properties in one way.</summary>
    internal static CompositeDisposable ForEach(object source, IEnumerable<string> propertyNames, Action onPropertyChanged) =>
        [.. propertyNames.Select(name => new Binding(source, name, onPropertyChanged))];

    private void OnPropertyChanged(object? sender, PropertyChangedEventArgs e)
    {
        if (_propertyName == e.PropertyName)
        {
            _value.Dispose();
            _value = [];
            _onPropertyChanged(_value);
        }
    }
}
