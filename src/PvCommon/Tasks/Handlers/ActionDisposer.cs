namespace SystemAsync;

/// <summary>Runs its action on every call of <see cref="Dispose"/>.</summary>
public sealed class ActionDisposer(Action onDispose) : IDisposable
{
    private readonly Action _onDispose = onDispose ?? throw new ArgumentNullException(nameof(onDispose));

    public void Dispose() => _onDispose();
}
