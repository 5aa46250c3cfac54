using System.ComponentModel;

namespace GeneratedCommon.Data;

/// <summary>The base of view models.</summary>
public abstract class BindableBase : PropertyAnnouncer, INotifyPropertyChanged, IDisposable
{
    public event PropertyChangedEventHandler? PropertyChanged;

    /// <summary>The present handlers; null when there are none.</summary>
    protected PropertyChangedEventHandler? _PropertyChanged => PropertyChanged;

    /// <summary>Drops the handlers; the object stays usable.</summary>
    public virtual void Dispose() => PropertyChanged = null;

    protected override void OnPropertyChanged(PropertyChangedEventArgs e) => PropertyChanged?.Invoke(this, e);

    protected void OnPropertyChanged(string? propertyName) => OnPropertyChanged(new PropertyChangedEventArgs(propertyName));
}
