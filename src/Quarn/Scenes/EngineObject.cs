namespace Quarn;

/// <summary>Something that lives in the world until it is destroyed; references to it may live longer.</summary>
public abstract class EngineObject
{
    public bool IsDestroyed { get; private set; }

    /// <summary>Raised once, on the main thread, after every other destroy callback of this object.</summary>
    public event Action? Destroyed;

    private protected void MarkDestroyed() => IsDestroyed = true;

    private protected void RaiseDestroyed()
    {
        var handlers = Destroyed;
        Destroyed = null;
        handlers.Raise(this);
    }
}
