using System.Reactive.Subjects;
using PvCommon.Http;

namespace GeneratedCommon.Api;

/// <summary>Takes each call of an API off the caller's thread and tells of it. An observer that fails makes the call fail.</summary>
/// <param name="client">It is disposed with the core.</param>
/// <param name="semaphoreSlim">Admits one exclusive call at a time; several cores may share it.</param>
/// <param name="usesAsyncEvent">Whether <see cref="Requesting"/> is raised on a worker thread, beside the call.</param>
public sealed class ApiCore(ApiClientBase client, SemaphoreSlim? semaphoreSlim = null, bool usesAsyncEvent = false) : IDisposable
{
    private readonly SemaphoreSlim _lock = semaphoreSlim ?? new(1);

    public ApiClientBase Client => client;

    public Subject<ApiClientMessage> Requesting { get; } = new();

    /// <summary>Raised on the caller's context; after a failure, without a response.</summary>
    public Subject<ApiClientMessage> Responded { get; } = new();

    public async Task<TRes?> Post<TReq, TRes>(string methodName, string relativeUrl, TReq? arg, bool isSecure, bool isExclusive, CancellationToken ct)
    {
        var message = new ApiClientMessage(methodName, relativeUrl, arg, null);
        TRes? response;
        try
        {
            response = await PostClientAsync(Announce(message), () => client.Post<TReq, TRes>(methodName, relativeUrl, arg, isSecure, ct), isExclusive, ct);
            UpdateBaseUrl(response);
        }
        catch (Exception failure)
        {
            try
            {
                Raise(Responded, message);
            }
            catch (Exception observersFailure)
            {
                throw new AggregateException(failure, observersFailure);
            }

            throw;
        }

        Raise(Responded, message with { ResponseContent = response });
        return response;
    }

    /// <summary>Follows a response to another server, but never to one that would be asked in plain text.</summary>
    public void UpdateBaseUrl(object? res)
    {
        if (client is ApiClient real && res is IBaseUrlResponse { BaseUrl: { } baseUrl })
        {
            ServerAddress.Check(baseUrl);
            real.SetBaseUrl(baseUrl);
        }
    }

    public void Dispose()
    {
        Requesting.Dispose();
        Responded.Dispose();
        client.Dispose();
    }

    private static void Raise(Subject<ApiClientMessage> subject, ApiClientMessage message)
    {
        // A disposed subject has none, and would fail.
        if (subject.HasObservers)
        {
            subject.OnNext(message);
        }
    }

    private Task Announce(ApiClientMessage message)
    {
        if (usesAsyncEvent)
        {
            return Task.Run(() => Raise(Requesting, message));
        }

        Raise(Requesting, message);
        return Task.CompletedTask;
    }

    private async Task<TRes> PostClientAsync<TRes>(Task requesting, Func<Task<TRes>> send, bool isExclusive, CancellationToken ct)
    {
        // Still on the caller's thread, so that exclusive calls keep their order.
        if (isExclusive)
        {
            await _lock.WaitAsync(ct).ConfigureAwait(false);
        }

        try
        {
            var post = Task.Run(send, ct);
            await Task.WhenAll(requesting, post).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            await requesting.ConfigureAwait(false);
            return await post.ConfigureAwait(false);
        }
        finally
        {
            if (isExclusive)
            {
                _lock.Release();
            }
        }
    }
}
