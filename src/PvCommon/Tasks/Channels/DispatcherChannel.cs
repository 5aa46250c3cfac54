using SystemAsync;

namespace TaskLibrary.Channels;

/// <summary>Has messages handled on the given synchronization context; without one, on that of its maker.</summary>
public sealed class DispatcherChannel<TMessage, TResponse>(
    IMessageSender<TMessage, TResponse> sender, SynchronizationContext? context) : IMessageSender<TMessage, TResponse>
{
    private readonly SynchronizationContext? _context = context ?? SynchronizationContext.Current;

    public IDisposable SetHandler(AsyncFunc<TMessage, TResponse> handler) => sender.SetHandler(async (message, ct) =>
    {
        var response = await _context.PostIfNotCurrentAsync(() => handler(message, ct)).ConfigureAwait(false);

        // However quick the handler was, whoever asked goes on later and never inside the handler's own call.
        await Task.Delay(1, CancellationToken.None).ConfigureAwait(false);
        return response;
    });
}
