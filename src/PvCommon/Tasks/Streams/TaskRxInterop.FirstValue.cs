using System.Threading.Tasks.Sources;
using PvCommon;
using PvCommon.Tasks;

namespace GeneratedCommon.Tasks;

public static partial class TaskRxInterop
{
    /// <summary>
    /// The first value, awaited without allocating. A stream that completes without one leaves the wait open until the token
    /// is cancelled, which gives the default value when it shall not throw.
    /// </summary>
    public static ValueTask<T> ToFirstValueTask<T>(
        this IObservable<T> source, CancellationToken ct = default, bool noThrowOnCanceled = false) =>
        FirstObserverTaskSource<T>.Observe(source, null, ct, noThrowOnCanceled);

    /// <summary>The first value that the predicate accepts.</summary>
    /// <inheritdoc cref="ToFirstValueTask{T}(IObservable{T}, CancellationToken, bool)"/>
    public static ValueTask<T> ToFirstValueTask<T>(
        this IObservable<T> source, Func<T, bool> predicate, CancellationToken ct = default, bool noThrowOnCanceled = false) =>
        FirstObserverTaskSource<T>.Observe(source, predicate, ct, noThrowOnCanceled);

    /// <summary>Rests in its pool from the moment its result was taken until the next wait.</summary>
    private sealed class FirstObserverTaskSource<T> : AsyncOperation<T>, IObserver<T>
    {
        private static readonly ObjectPool<FirstObserverTaskSource<T>> Pool = new(static () => new());

        private readonly Action _onCancel;
        private IDisposable? _subscription;
        private CancellationTokenRegistration _ctr;
        private Func<T, bool>? _predicate;
        private bool _noThrowOnCancel;

        private FirstObserverTaskSource() => _onCancel = OnCancel;

        public static ValueTask<T> Observe(IObservable<T> source, Func<T, bool>? predicate, CancellationToken ct, bool noThrowOnCancel)
        {
            var observer = Pool.GetObject();
            observer.TryOwnAndReset();
            observer._predicate = predicate;
            observer._noThrowOnCancel = noThrowOnCancel;
            observer._subscription = source.Subscribe(observer);
            observer._ctr = ct.Register(observer._onCancel);
            return observer.Task;
        }

        public void OnNext(T value)
        {
            if (!IsCompleted && _predicate?.Invoke(value) != false)
            {
                TrySetResult(value);
            }
        }

        public void OnError(Exception error)
        {
            if (error is OperationCanceledException)
            {
                OnCancel();
            }
            else if (!IsCompleted)
            {
                TrySetException(error);
            }
        }

        public void OnCompleted()
        {
        }

        public override T GetResult(short token)
        {
            // A task that is used up or still runs must not release what its source now waits for.
            var isTaken = GetStatus(token) != ValueTaskSourceStatus.Pending;
            try
            {
                return base.GetResult(token);
            }
            finally
            {
                if (isTaken)
                {
                    Release();
                }
            }
        }

        private void Release()
        {
            _subscription?.Dispose();
            _subscription = null;
            _ctr.Dispose();
            _predicate = null;
            Pool.PutObject(this);
        }

        private void OnCancel()
        {
            if (IsCompleted)
            {
                return;
            }

            if (_noThrowOnCancel)
            {
                TrySetResult(default!);
            }
            else
            {
                TrySetCanceled();
            }
        }
    }
}
