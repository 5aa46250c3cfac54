using System.Collections;
using System.Diagnostics;
using GeneratedCommon;
using PvCommon.Http;

namespace PvCommon.Loader.Quarn;

/// <summary>Downloads a resource past all caches on the way. The frame loop watches it.</summary>
public sealed class FetchlingLoader(IResourceInfo info) : ResourceLoader<byte[]>(info)
{
    /// <summary>How often an empty answer is asked for again. Nothing else is.</summary>
    public const int RetryMax = 5;

    /// <summary>How long a download may be whose description names no length.</summary>
    internal const int MaxBytes = 256 * 1024 * 1024;

    /// <summary>How long nothing may arrive; zero for no limit.</summary>
    public TimeSpan Timeout { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float DownloadProgress { get; private set; }

    public override async Task<byte[]> LoadAsync()
    {
        var url = ResourceInfo!.Url ?? throw new ResourceLoaderException("The description has no address.", null);
        byte[] bytes = [];
        for (var attempts = 0; bytes is [] && attempts < RetryMax; attempts++)
        {
            using var exchange = new HttpExchange(HttpMethod.Get, $"{url}{(url.Contains('?') ? '&' : '?')}time={DateTime.Now.Ticks}", null, null)
            {
                MaxBytes = ResourceInfo.ContentLength > 0 ? ResourceInfo.ContentLength : MaxBytes,
            };
            await TaskHelper.StartCoroutine(LoadRoutine(exchange));
            bytes = exchange.Body;
        }

        return bytes;
    }

    private IEnumerator LoadRoutine(HttpExchange exchange)
    {
        var sending = exchange.SendAsync();
        var (received, lastArrival) = (0L, Stopwatch.GetTimestamp());
        while (!sending.IsCompleted)
        {
            if (exchange.Received != received)
            {
                (received, lastArrival, DownloadProgress) = (exchange.Received, Stopwatch.GetTimestamp(), exchange.Progress);
            }
            else if (Timeout != TimeSpan.Zero && Stopwatch.GetElapsedTime(lastArrival) > Timeout)
            {
                throw new TimeoutException($"Nothing has come from {exchange.Url} for {Timeout.TotalSeconds} s.");
            }

            yield return null;
        }

        exchange.ThrowIfError(exchange.StatusLine);
        DownloadProgress = 1;
    }
}
