using System.ComponentModel;
using System.Reactive.Disposables;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows a property now and after each change. What showing a value has created ends with that value.</summary>
public sealed class Binding : IDisposable
{
    private readonly INotifyPropertyChanged _source;
    private readonly string? _propertyName;
    private readonly Action<CompositeDisposable> _onPropertyChanged;
    private CompositeDisposable _value = [];

    /// <param name="source">Has the property.</param>
    /// <param name="propertyName">Its name; null for all properties of the source.</param>
    /// <param name="onPropertyChanged">Shows the value. What it adds to its argument is disposed before the next one.</param>
    public Binding(INotifyPropertyChanged source, string? propertyName, Action<CompositeDisposable> onPropertyChanged)
    {
        (_source, _propertyName, _onPropertyChanged) = (source, propertyName, onPropertyChanged);
        onPropertyChanged(_value);
        source.PropertyChanged += OnPropertyChanged;
    }

    /// <inheritdoc cref="Binding(INotifyPropertyChanged, string, Action{CompositeDisposable})"/>
    public Binding(INotifyPropertyChanged source, string? propertyName, Action onPropertyChanged)
        : this(source, propertyName, _ => onPropertyChanged())
    {
    }

    public void Dispose()
    {
        _source.PropertyChanged -= OnPropertyChanged;
        _value.Dispose();
    }

    private void OnPropertyChanged(object? sender, PropertyChangedEventArgs e)
    {
        if (_propertyName is null || _propertyName == e.PropertyName)
        {
            _value.Dispose();
            _value = [];
            _onPropertyChanged(_value);
        }
    }
}
