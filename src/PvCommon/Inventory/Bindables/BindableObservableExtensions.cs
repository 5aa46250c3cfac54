using System.ComponentModel;

namespace GeneratedCommon.Data;

public static class BindableObservableExtensions
{
    public static PropertyChangedSubscription Subscribe(this INotifyPropertyChanged source, PropertyChangedEventHandler handler)
    {
        source.PropertyChanged += handler;
        return new PropertyChangedSubscription(source, handler);
    }
}
