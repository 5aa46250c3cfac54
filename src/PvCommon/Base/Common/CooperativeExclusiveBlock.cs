using System.Reactive.Disposables;

namespace PvCommon.Common;

/// <summary>
/// A block whose newest caller wins: entering cancels the token of the one before and doesn't wait for it to leave.
/// </summary>
public sealed class CooperativeExclusiveBlock
{
    private readonly Lock _lock = new();
    private CancellationTokenSource? _current;

    /// <summary>Gives the token to watch and the handle to leave with.</summary>
    public (CancellationToken Token, IDisposable Handle) Enter(CancellationToken ct)
    {
        var source = CancellationTokenSource.CreateLinkedTokenSource(ct);
        lock (_lock)
        {
            _current?.Cancel();
            _current = source;
        }

        return (source.Token, Disposable.Create(() => Leave(source)));
    }

    private void Leave(CancellationTokenSource source)
    {
        lock (_lock)
        {
            source.Dispose();
            if (_current == source)
            {
                _current = null;
            }
        }
    }
}
