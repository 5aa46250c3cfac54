using System.ComponentModel;

namespace GeneratedCommon.Data;

/// <summary>A handler on a source; disposing removes it.</summary>
public readonly struct PropertyChangedSubscription(INotifyPropertyChanged source, PropertyChangedEventHandler handler) : IDisposable
{
    public void Dispose()
    {
        if (source is not null)
        {
            source.PropertyChanged -= handler;
        }
    }
}
