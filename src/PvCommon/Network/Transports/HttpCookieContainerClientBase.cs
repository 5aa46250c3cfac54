using System.Net;
using PvCommon.Http;

namespace GeneratedCommon.Api;

/// <summary>A transport with one of the platform's cookie jars, which several may share.</summary>
public abstract class HttpCookieContainerClientBase(AdaptiveInterval? timeout = null, CookieContainer? cookieContainer = null) : HttpClientBase(timeout)
{
    public CookieContainer CookieContainer { get; } = cookieContainer ?? new();

    /// <summary>Scheme, host and port of an address.</summary>
    public static Uri GetContainerUri(string url) => ServerAddress.GetOrigin(url);

    public void SetCookies(string url, string cookieString) => CookieContainer.SetCookies(GetContainerUri(url), cookieString);

    public IEnumerable<Cookie> GetCookies(string url) => CookieContainer.GetCookies(GetContainerUri(url));
}
