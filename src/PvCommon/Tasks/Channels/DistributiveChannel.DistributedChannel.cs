using SystemAsync;

namespace TaskLibrary.Channels;

public sealed partial class DistributiveChannel<TMessage, TResponse>
{
    /// <summary>The answering side of one address.</summary>
    public readonly struct DistributedChannel(DistributiveChannel<TMessage, TResponse> parent, int? address)
        : IMessageSender<TMessage, TResponse>
    {
        public IDisposable SetHandler(AsyncFunc<TMessage, TResponse> handler) => parent.SetHandler(address, handler);
    }
}
