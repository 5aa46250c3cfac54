using System.ComponentModel;

namespace GeneratedCommon.Data;

public abstract class PropertyChangedSource : IPropertyChangedSource
{
    private IPropertyChangedProxy? _proxy;

    public virtual void SetProxy(IPropertyChangedProxy? proxy) => _proxy = proxy;

    protected virtual void OnPropertyChanged(PropertyChangedEventArgs e) => _proxy?.OnPropertyChanged(this, e);

    protected bool SetProperty<T>(ref T storage, T value, PropertyChangedEventArgs e)
    {
        if (EqualityComparer<T>.Default.Equals(storage, value))
        {
            return false;
        }

        storage = value;
        OnPropertyChanged(e);
        return true;
    }

    protected bool SetProperty<T>(ref T storage, T value, string? propertyName = null) =>
        SetProperty(ref storage, value, new PropertyChangedEventArgs(propertyName));
}
