using System.Reactive.Subjects;

namespace InGame;

/// <summary>A value that tells its observers the current value first, then every new one that differs from the last.</summary>
public sealed class ReactiveProperty<T>(T value) : IObservable<T>
{
    private readonly BehaviorSubject<T> _values = new(value);

    public T Value
    {
        get => _values.Value;
        set
        {
            if (!EqualityComparer<T>.Default.Equals(value, _values.Value))
            {
                _values.OnNext(value);
            }
        }
    }

    public IDisposable Subscribe(IObserver<T> observer) => _values.Subscribe(observer);
}
