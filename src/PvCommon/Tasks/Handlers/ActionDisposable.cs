namespace SystemAsync;

/// <summary>Runs its action once. A copy of the value counts for itself.</summary>
public struct ActionDisposable(Action? dispose) : IDisposable
{
    private Action? _dispose = dispose;

    public void Dispose() => Interlocked.Exchange(ref _dispose, null)?.Invoke();
}
