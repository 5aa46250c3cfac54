using System.Collections.Immutable;

namespace SystemAsync;

/// <summary>Awaits its handlers one after another; the first failure ends the call.</summary>
public sealed class AsyncHandlerList<TEventArgs> : IAsyncEvent<TEventArgs>
{
    private ImmutableArray<AsyncHandler<TEventArgs>> _handlers = [];

    /// <summary>Adds a handler. Ending the subscription removes every entry of an equal handler.</summary>
    public IDisposable Subscribe(AsyncHandler<TEventArgs> handler)
    {
        ImmutableInterlocked.Update(ref _handlers, static (handlers, added) => handlers.Add(added), handler);
        return new ActionDisposer(() => ImmutableInterlocked.Update(
            ref _handlers, static (handlers, removed) => handlers.RemoveAll(removed.Equals), handler));
    }

    /// <summary>Calls the handlers present now; changes made meanwhile count from the next call on.</summary>
    public async Task InvokeAsync(object? sender, TEventArgs args)
    {
        foreach (var handler in _handlers)
        {
            await handler(sender, args);
        }
    }

    /// <summary>Drops every handler; the list stays usable.</summary>
    public void Dispose() => _handlers = [];
}
