/*
 * Adapts a delegate to IUpdatable<T>, so that a plain callback can receive update data.
 */
namespace PvCommon.Updatables;

/// <summary>Calls back on every update until it is disposed.</summary>
public sealed class DelegateUpdatable<T>(Action<T> update) : IUpdatable<T>
{
    private readonly Action<T> _update = update ?? throw new ArgumentNullException(nameof(update));

    public bool IsDisposed { get; private set; }

    public void Update(in T data)
    {
        // If the callback disposes this object, that call still finishes and later ones do
        // nothing.
        if (!IsDisposed)
        {
            _update(data);
        }
    }

    public void Dispose() => IsDisposed = true;
}
