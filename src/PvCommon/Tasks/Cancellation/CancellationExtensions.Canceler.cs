namespace GeneratedCommon.Tasks;

public static partial class CancellationExtensions
{
    /// <summary>Cancels and disposes its source once.</summary>
    public struct Canceler(CancellationTokenSource? source) : IDisposable
    {
        private CancellationTokenSource? _cts = source;

        public readonly bool IsDisposed => _cts is null;

        /// <summary>The source's token; an already cancelled one when the source is gone.</summary>
        public readonly CancellationToken Token => TokenOrCanceled(_cts);

        public void Dispose()
        {
            if (Interlocked.Exchange(ref _cts, null) is not { } source)
            {
                return;
            }

            CancelUnlessDisposed(source);
            source.Dispose();
        }
    }

    internal static CancellationToken TokenOrCanceled(CancellationTokenSource? source)
    {
        try
        {
            return source?.Token ?? new CancellationToken(canceled: true);
        }
        catch (ObjectDisposedException)
        {
            return new CancellationToken(canceled: true);
        }
    }
}
