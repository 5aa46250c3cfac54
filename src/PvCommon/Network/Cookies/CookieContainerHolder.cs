using PvCommon.Http.Cookies;

namespace PvCommon.Http;

/// <summary>Keeps cookies in a jar, the same ones for all paths of a server.</summary>
public abstract class CookieContainerHolder<T>(T cookieContainer) : ICookieContainer
{
    public T CookieContainer { get; } = cookieContainer;

    /// <summary>Scheme, host and port of an address.</summary>
    public static Uri GetContainerUri(string url) => ServerAddress.GetOrigin(url);

    /// <inheritdoc cref="CookieString.SplitHeader"/>
    public static string[] SplitCookieHeader(string setCookieHeader) => CookieString.SplitHeader(setCookieHeader);

    public abstract string GetCookieHeader(string url);

    public abstract void SetCookies(string url, string setCookieHeader);
}
