namespace PvCommon.Http;

/// <summary>Keeps the cookies that servers set, to send them back.</summary>
public interface ICookieContainer
{
    /// <summary>The "Cookie" header for an address; empty without cookies.</summary>
    string GetCookieHeader(string url);

    void SetCookies(string url, string setCookieHeader);
}
