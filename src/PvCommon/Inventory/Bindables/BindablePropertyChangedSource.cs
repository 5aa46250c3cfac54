using System.ComponentModel;

namespace GeneratedCommon.Data;

/// <summary>Reports its changes to its proxy first, then to its own handlers.</summary>
public abstract class BindablePropertyChangedSource : PropertyChangedSource, INotifyPropertyChanged
{
    public event PropertyChangedEventHandler? PropertyChanged;

    protected override void OnPropertyChanged(PropertyChangedEventArgs e)
    {
        base.OnPropertyChanged(e);
        PropertyChanged?.Invoke(this, e);
    }
}
