using System.Reactive.Subjects;
using GeneratedCommon.ApplicationModel;

namespace PvCommon;

/// <summary>
/// The source of a <see cref="LastingStream"/>. An observer that throws is reported and stays subscribed; neither the
/// sender nor the other observers notice.
/// </summary>
public sealed class LastingSubject<T> : IObservable<T>
{
    private readonly Subject<T> _values = new();

    public void OnNext(T value) => _values.OnNext(value);

    public IDisposable Subscribe(IObserver<T> observer) => _values.Subscribe(value => Application.Current.Invoke(() => observer.OnNext(value)));
}
