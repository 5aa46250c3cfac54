namespace GeneratedCommon.Tasks;

/// <summary>Keeps at most one scope alive: entering a new one cancels the one before.</summary>
public sealed partial class SerialCanceler : IDisposable
{
    private CancellationTokenSource? _cts;

    public bool IsDisposed => _cts is null;

    public Releaser Enter() => Enter(new CancellationTokenSource());

    /// <summary>Enters a scope that any of the tokens cancels too.</summary>
    public Releaser Enter(params CancellationToken[] tokens) => Enter(CancellationTokenSource.CreateLinkedTokenSource(tokens));

    /// <summary>Cancels the current scope; a later <see cref="Enter()"/> opens a new one.</summary>
    public void Dispose() => Interlocked.Exchange(ref _cts, null)?.CancelAndDispose();

    private Releaser Enter(CancellationTokenSource source)
    {
        Interlocked.Exchange(ref _cts, source)?.CancelAndDispose();
        return new Releaser(this, source);
    }

    private void LeaveIf(CancellationTokenSource source)
    {
        if (Interlocked.CompareExchange(ref _cts, null, source) == source)
        {
            source.CancelAndDispose();
        }
    }
}
