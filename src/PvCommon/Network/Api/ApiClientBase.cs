using System.Reactive.Subjects;

namespace GeneratedCommon.Api;

/// <summary>Exchanges records with a server, and repeats a failed call for as long as its error handler says so.</summary>
public abstract class ApiClientBase : IDisposable
{
    private readonly Subject<ApiClientMessage> _errorRaised = new();
    private CancellationTokenSource _cts = new();

    /// <summary>Tells of every failed attempt, on a worker thread.</summary>
    public IObservable<ApiClientMessage> ErrorRaised => _errorRaised;

    public ApplicationErrorHandler? ErrorHandler { get; set; }

    /// <summary>The name of the header by which a server knows the repetitions of one call; without it, none is sent.</summary>
    public string? RetryHashKey { get; set; }

    public virtual void Dispose() => _errorRaised.Dispose();

    /// <summary>The running calls end as cancelled once their answers have come.</summary>
    public virtual void CancelAll() => Interlocked.Exchange(ref _cts, new()).Cancel();

    /// <summary>The headers of a new call.</summary>
    public IReadOnlyDictionary<string, string>? GetHeaders() =>
        string.IsNullOrEmpty(RetryHashKey) ? null : new Dictionary<string, string> { [RetryHashKey] = $"{Guid.NewGuid()}" };

    public Task<TRes?> Get<TRes>(string relativeUrl, bool isSecure = false, CancellationToken ct = default, IProgress<float>? progress = null) =>
        RepeatAsync<TRes>("", relativeUrl, null, headers => GetInternal(relativeUrl, typeof(TRes), isSecure, headers, ct, progress), ct);

    public Task<TRes?> Post<TReq, TRes>(
        string methodName, string relativeUrl, TReq? request, bool isSecure = false, CancellationToken ct = default, IProgress<float>? progress = null) =>
        RepeatAsync<TRes>(
            methodName, relativeUrl, request, headers => PostInternal(methodName, relativeUrl, request, typeof(TReq), typeof(TRes), isSecure, headers, ct, progress), ct);

    /// <summary>One attempt, of which nobody is told.</summary>
    public Task<object?> Get(
        string url, Type responseType, bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress) =>
        GetInternal(url, responseType, isSecure, headers, ct, progress);

    /// <inheritdoc cref="Get(string, Type, bool, IReadOnlyDictionary{string, string}, CancellationToken, IProgress{float})"/>
    public Task<object?> Post(
        string methodName, string relativeUrl, object? request, Type requestType, Type responseType,
        bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress) =>
        PostInternal(methodName, relativeUrl, request, requestType, responseType, isSecure, headers, ct, progress);

    protected static Task<T> FromException<T>(Exception ex) => Task.FromException<T>(ex);

    protected abstract Task<object?> GetInternal(
        string url, Type responseType, bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress);

    protected abstract Task<object?> PostInternal(
        string methodName, string relativeUrl, object? request, Type requestType, Type responseType,
        bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress);

    private async Task<TRes?> RepeatAsync<TRes>(
        string methodName, string relativeUrl, object? request, Func<IReadOnlyDictionary<string, string>?, Task<object?>> attempt, CancellationToken ct)
    {
        var headers = GetHeaders();
        for (var failures = 1; ; failures++)
        {
            var all = _cts.Token;
            object? response;
            try
            {
                response = await attempt(headers).ConfigureAwait(false);
                all.ThrowIfCancellationRequested();
                ct.ThrowIfCancellationRequested();
            }
            catch (Exception exception)
            {
                if (_errorRaised.HasObservers)
                {
                    _errorRaised.OnNext(new ApiClientMessage(methodName, relativeUrl, request, exception));
                }

                // A cancelled call would fail again for ever, so nobody is asked.
                all.ThrowIfCancellationRequested();
                ct.ThrowIfCancellationRequested();
                if (ErrorHandler is not { } handler
                    || !await handler.ConfirmRetryAsync(new ConfirmRetryArg(exception, relativeUrl, methodName, failures)).ConfigureAwait(false))
                {
                    throw;
                }

                continue;
            }

            // An answer of the wrong type would be the same again, so that failure ends the call.
            return response is null ? default : (TRes)response;
        }
    }
}
