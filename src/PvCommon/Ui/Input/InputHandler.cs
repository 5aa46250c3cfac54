using System.Reactive.Subjects;

namespace PvCommon.Input.Quarn;

/// <summary>Publishes an input of the player, asked for once per frame, while somebody listens and it is accepted.</summary>
public abstract class InputHandler(Func<bool> accepts) : IUpdatable
{
    private readonly Subject<Null?> _fired = new();

    public bool IsDisposed { get; private set; }

    protected IObservable<Null?> Fired => _fired;

    protected abstract bool HasFired { get; }

    public void Update()
    {
        if (HasFired && _fired.HasObservers && accepts())
        {
            _fired.OnNext();
        }
    }

    public void Dispose() => IsDisposed = true;
}
