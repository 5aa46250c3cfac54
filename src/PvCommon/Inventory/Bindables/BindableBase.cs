using System.ComponentModel;

namespace GeneratedCommon.Data;

/// <summary>The base of view models. A property announces itself only when its value really changes.</summary>
public abstract class BindableBase : INotifyPropertyChanged, IDisposable
{
    public event PropertyChangedEventHandler? PropertyChanged;

    /// <summary>The present handlers; null when there are none.</summary>
    protected PropertyChangedEventHandler? _PropertyChanged => PropertyChanged;

    /// <summary>Drops the handlers; the object stays usable.</summary>
    public virtual void Dispose() => PropertyChanged = null;

    /// <summary>The same argument object reaches every handler on every change: some tell properties apart by it.</summary>
    protected virtual void OnPropertyChanged(PropertyChangedEventArgs e) => PropertyChanged?.Invoke(this, e);

    protected void OnPropertyChanged(string? propertyName) => OnPropertyChanged(new PropertyChangedEventArgs(propertyName));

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
