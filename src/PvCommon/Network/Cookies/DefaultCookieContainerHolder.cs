using System.Net;

namespace PvCommon.Http;

/// <summary>Keeps cookies in the platform's jar, which heeds their attributes.</summary>
public sealed class DefaultCookieContainerHolder(CookieContainer? cookieContainer = null) : CookieContainerHolder<CookieContainer>(cookieContainer ?? new())
{
    public override string GetCookieHeader(string url) =>
        string.Join(';', CookieContainer.GetCookies(GetContainerUri(url)).Select(static cookie => $"{cookie.Name}={cookie.Value}"));

    public override void SetCookies(string url, string setCookieHeader) => CookieContainer.SetCookies(GetContainerUri(url), setCookieHeader);
}
