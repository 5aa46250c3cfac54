using PvCommon;

namespace InGame;

/// <summary>A value that tells its observers the current value first, then every new one that differs from the last.</summary>
public sealed class ReactiveProperty<T>(T value) : IObservable<T>
{
    private readonly LastingSubject<T> _changes = new();
    private T _value = value;

    public T Value
    {
        get => _value;
        set
        {
            if (!EqualityComparer<T>.Default.Equals(value, _value))
            {
                _value = value;
                _changes.OnNext(value);
            }
        }
    }

    public IDisposable Subscribe(IObserver<T> observer) => _changes.StartWithCurrent(() => _value).Subscribe(observer);
}
