using PvCommon;
using SystemAsync;

namespace TaskLibrary.Channels;

/// <summary>
/// Hands each message to the handler of its address. A message that has no handler is answered with the default response.
/// </summary>
public sealed partial class DistributiveChannel<TMessage, TResponse> : IDisposable
{
    private const int NoAddress = int.MinValue;
    private static readonly Task<TResponse> Default = Task.FromResult<TResponse>(default!);

    private readonly Dictionary<int, AsyncFunc<TMessage, TResponse>> _handlers = [];

    public DistributiveChannel(IMessageSender<Holder<TMessage>, OptionalHolder<TResponse>> sender) =>
        sender.SetHandler(Distribute);

    /// <summary>Installs the handler for an address, or for messages that carry none.</summary>
    public IDisposable SetHandler(int? address, AsyncFunc<TMessage, TResponse> handler)
    {
        var key = address ?? NoAddress;

        // A delegate of this registration alone: disposing it late must not remove a newer handler.
        var own = new AsyncFunc<TMessage, TResponse>(handler);
        _handlers[key] = own;
        return Disposable.Create(() =>
        {
            if (ReferenceEquals(_handlers.GetValueOrDefault(key), own))
            {
                _handlers.Remove(key);
            }
        });
    }

    public DistributedChannel GetChannel(int? address) => new(this, address);

    /// <summary>Drops all handlers; new ones can still be installed.</summary>
    public void Dispose() => _handlers.Clear();

    private async Task<OptionalHolder<TResponse>> Distribute(Holder<TMessage> messages, CancellationToken ct) =>
        messages.Array is { } array
            ? new OptionalHolder<TResponse>(await Task.WhenAll(array.ArraySelect(message => Handle(message, ct))))
            : new OptionalHolder<TResponse>(await Handle(messages.Value!, ct));

    private Task<TResponse> Handle(TMessage message, CancellationToken ct)
    {
        var key = message is IDistributiveMessage addressed ? addressed.Address : NoAddress;
        return _handlers.TryGetValue(key, out var handler) ? handler(message, ct) : Default;
    }
}
