using SystemAsync;

namespace TaskLibrary.Channels;

/// <summary>
/// Connects a party that asks with one that answers, without either knowing the other. While no handler is installed,
/// every message is answered at once with the default response.
/// </summary>
public class Channel<TMessage, TResponse> : IReceiver<TMessage, TResponse>, ISender<TMessage, TResponse>
{
    private static readonly Task<TResponse> Default = Task.FromResult<TResponse>(default!);

    private readonly TaskCompletionSource _completed = new();
    private AsyncFunc<TMessage, TResponse>? _mainHandler;
    private Action<SystemMessage>? _systemHandlers;

    /// <summary>How many messages have come in so far.</summary>
    public int SequenceNumber { get; private set; }

    public Task Completed => _completed.Task;

    public async Task<TResponse> Receive(TMessage message, CancellationToken ct)
    {
        SequenceNumber++;
        var response = await Handle(message, ct);
        await AfterHandle(message, response, ct);
        return response;
    }

    public IDisposable SetHandler(AsyncFunc<TMessage, TResponse> handler)
    {
        // A delegate of this registration alone: disposing it late must not remove a newer handler.
        var own = new AsyncFunc<TMessage, TResponse>(handler);
        _mainHandler = own;
        return Disposable.Create(() => Interlocked.CompareExchange(ref _mainHandler, null, own));
    }

    public IDisposable SubscribeSystemMessage(Action<SystemMessage> handler)
    {
        _systemHandlers += handler;
        return Disposable.Create(() => _systemHandlers -= handler);
    }

    public void ReceiveSystemMessage(SystemMessage message) => _systemHandlers?.Invoke(message);

    /// <summary>Completes <see cref="Completed"/> and drops all handlers; new ones can still be installed.</summary>
    public virtual void Dispose()
    {
        _completed.TrySetResult();
        _mainHandler = null;
        _systemHandlers = null;
    }

    protected virtual Task<TResponse> Handle(TMessage message, CancellationToken ct) =>
        _mainHandler?.Invoke(message, ct) ?? Default;

    /// <summary>Lets a derived channel follow up on an answer before the asking party gets it.</summary>
    protected virtual Task AfterHandle(TMessage message, TResponse response, CancellationToken ct) => Task.CompletedTask;
}
