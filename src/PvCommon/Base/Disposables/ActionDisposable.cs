namespace GeneratedCommon.Common;

/// <summary>Runs its action on every call; <see cref="Null"/> has none and must not be disposed.</summary>
public readonly struct ActionDisposable(Action dispose) : IDisposable
{
    private readonly Action? _dispose = dispose;

    public static ActionDisposable Null => default;

    public bool IsNull => _dispose is null;

    public void Dispose() => _dispose!();
}
