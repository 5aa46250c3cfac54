using System.Collections.Specialized;
using System.ComponentModel;
using System.Reactive.Linq;

namespace PvCommon.ComponentModel;

public static class NotifyChangedExtensions
{
    public static IObservable<PropertyChangedEventArgs> PropertyChangedAsObservable(this INotifyPropertyChanged source) =>
        Observable.FromEvent<PropertyChangedEventHandler, PropertyChangedEventArgs>(
            static publish => (_, e) => publish(e),
            handler => source.PropertyChanged += handler,
            handler => source.PropertyChanged -= handler);

    public static IObservable<NotifyCollectionChangedEventArgs> CollectionChangedAsObservable(this INotifyCollectionChanged source) =>
        Observable.FromEvent<NotifyCollectionChangedEventHandler, NotifyCollectionChangedEventArgs>(
            static publish => (_, e) => publish(e),
            handler => source.CollectionChanged += handler,
            handler => source.CollectionChanged -= handler);
}
