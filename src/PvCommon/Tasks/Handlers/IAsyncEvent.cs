namespace SystemAsync;

/// <summary>An event whose source waits for its handlers.</summary>
public interface IAsyncEvent<TEventArgs> : IDisposable
{
    IDisposable Subscribe(AsyncHandler<TEventArgs> handler);
}
