namespace SystemAsync;

/// <summary>Subscribes handlers that don't care who raised the event.</summary>
public static class AsyncEventExtensions
{
    public static IDisposable Subscribe<T>(this IAsyncEvent<T> e, Func<T, Task> handler) =>
        e.Subscribe((_, args) => handler(args));

    public static IDisposable Subscribe<T>(this IAsyncEvent<T> e, Action<T> handler) =>
        e.Subscribe((_, args) =>
        {
            handler(args);
            return Task.CompletedTask;
        });
}
