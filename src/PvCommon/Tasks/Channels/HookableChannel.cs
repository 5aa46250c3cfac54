using SystemAsync;

namespace TaskLibrary.Channels;

/// <summary>Tells its subscribers of each answer, and waits for them, before the asking party gets it.</summary>
public class HookableChannel<TMessage, TResponse>(InvocationMode mode) : Channel<TMessage, TResponse>
{
    private AsyncActionList<MessageResult<TMessage, TResponse>> _postHandlers;

    public InvocationMode InvocationMode { get; } = mode;

    public IDisposable Subscribe(AsyncAction<MessageResult<TMessage, TResponse>> handler)
    {
        _postHandlers.Add(handler);
        return Disposable.Create(() => _postHandlers.Remove(handler));
    }

    public override void Dispose()
    {
        base.Dispose();
        _postHandlers.Dispose();
    }

    protected override Task AfterHandle(TMessage message, TResponse response, CancellationToken ct) =>
        _postHandlers.InvokeAsync(InvocationMode, new(SequenceNumber, message, response), ct);
}
