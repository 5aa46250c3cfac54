namespace Pelvane.Gloamvale.Pages;

public static class LoadingExtensions
{
    /// <summary>Holds the busy mark until the work has its answer.</summary>
    public static async Task<T> LoadAsync<T>(this ILoading loading, Func<CancellationToken, Task<T>> starter, CancellationToken ct)
    {
        Task<T> work = null!;
        await loading.LoadingOn(token => work = starter(token), ct);
        return await work;
    }
}
