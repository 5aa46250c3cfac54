using SystemAsync;

namespace TaskLibrary.Channels;

/// <summary>What the answering party holds: it answers messages.</summary>
public interface IMessageSender<TMessage, TResponse>
{
    /// <summary>Installs the one handler in place of any earlier; disposing the result removes it again.</summary>
    IDisposable SetHandler(AsyncFunc<TMessage, TResponse> handler);
}
