using System.Text;
using GeneratedCommon.Serialization;

namespace GeneratedCommon.Api;

/// <summary>Sends a request and gives the body of its answer. Plain http serves only this machine.</summary>
public abstract class HttpClientBase(AdaptiveInterval? timeout = null)
{
    /// <summary>The time limit of the next exchange, its body included.</summary>
    public AdaptiveInterval Timeout { get; } = timeout ?? new(TimeSpan.FromSeconds(10), TimeSpan.FromSeconds(10), TimeSpan.FromSeconds(60));

    /// <summary>How long a body may be once it is unpacked. The records read from it can take far more memory.</summary>
    public int MaxResponseBytes { get; init; } = 1024 * 1024;

    public static void Copy(Stream source, Stream destination) => StreamExtensions.CopyTo(source, destination);

    public abstract Task<byte[]> GetAsync(
        string url, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null);

    public abstract Task<byte[]> PostAsync(
        string url, byte[]? content, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null);

    public Task<byte[]> GetAsync(string url, CancellationToken ct) => GetAsync(url, null, ct);

    public Task<byte[]> PostAsync(string url, byte[]? content, CancellationToken ct) => PostAsync(url, content, null, ct);

    public Task<byte[]> PostAsync(
        string url, string content, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null) =>
        PostAsync(url, Encoding.UTF8.GetBytes(content), headers, ct, progress);

    public Task<byte[]> PostAsync(string url, string content, CancellationToken ct) => PostAsync(url, content, null, ct);

    /// <summary>Sees the body of every successful exchange.</summary>
    protected virtual void OnResponse(byte[] response)
    {
    }
}
