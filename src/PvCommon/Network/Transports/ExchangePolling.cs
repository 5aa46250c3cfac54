using System.Collections;
using System.Diagnostics;
using GeneratedCommon;

namespace PvCommon.Http;

/// <summary>Lets the frame loop watch an exchange.</summary>
internal static class ExchangePolling
{
    /// <summary>Sends the request and looks once a frame whether it has ended, was cancelled or is late. Any thread may call it.</summary>
    public static Task PollAsync(this HttpExchange exchange, AdaptiveInterval timeout, CancellationToken ct) =>
        TaskHelper.StartCoroutine(Poll(exchange, timeout, ct));

    private static IEnumerator Poll(HttpExchange exchange, AdaptiveInterval timeout, CancellationToken ct)
    {
        var start = Stopwatch.GetTimestamp();
        var sending = exchange.SendAsync(ct);
        while (!sending.IsCompleted && !ct.IsCancellationRequested)
        {
            if (Stopwatch.GetElapsedTime(start) > timeout.Current)
            {
                timeout.Increment();
                throw new TimeoutException();
            }

            yield return null;
        }

        timeout.Reset();
        ct.ThrowIfCancellationRequested();
    }
}
