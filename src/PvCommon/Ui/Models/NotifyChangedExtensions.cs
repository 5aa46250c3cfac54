using System.Collections.Specialized;
using System.ComponentModel;
using System.Reactive.Disposables;
using GeneratedCommon.Data;

namespace PvCommon.ComponentModel;

public static class NotifyChangedExtensions
{
    public static IObservable<PropertyChangedEventArgs> PropertyChangedAsObservable(this INotifyPropertyChanged source) =>
        LastingStream.Create<PropertyChangedEventArgs>(observer => source.Subscribe((_, e) => observer.OnNext(e)));

    public static IObservable<NotifyCollectionChangedEventArgs> CollectionChangedAsObservable(this INotifyCollectionChanged source) =>
        LastingStream.Create<NotifyCollectionChangedEventArgs>(observer =>
        {
            NotifyCollectionChangedEventHandler tell = (_, e) => observer.OnNext(e);
            source.CollectionChanged += tell;
            return Disposable.Create(() => source.CollectionChanged -= tell);
        });
}
