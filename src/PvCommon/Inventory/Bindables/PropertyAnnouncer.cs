using System.ComponentModel;

namespace GeneratedCommon.Data;

/// <summary>Announces a property only when its value really changes; whom it tells is up to the derived type.</summary>
public abstract class PropertyAnnouncer
{
    /// <summary>The same argument object reaches every handler on every change: some tell properties apart by it.</summary>
    protected abstract void OnPropertyChanged(PropertyChangedEventArgs e);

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
