namespace GeneratedCommon.Tasks;

public static partial class TaskRxInterop
{
    /// <summary>Disposing it ends the subscription and cancels the token.</summary>
    public readonly struct SubscribedCancellationToken : IDisposable
    {
        private readonly IDisposable _subscription;
        private readonly CancellationTokenSource _cancellationTokenSource;

        internal SubscribedCancellationToken(IDisposable subscription, CancellationTokenSource cancellationTokenSource)
        {
            _subscription = subscription;
            _cancellationTokenSource = cancellationTokenSource;
        }

        public CancellationToken CancellationToken => _cancellationTokenSource.Token;

        public void Dispose()
        {
            _subscription.Dispose();
            _cancellationTokenSource.Cancel();
        }
    }
}
