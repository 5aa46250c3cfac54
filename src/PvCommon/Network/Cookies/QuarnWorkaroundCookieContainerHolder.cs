using System.Diagnostics;
using PvCommon.Http.Cookies;

namespace PvCommon.Http;

/// <summary>Keeps only the names and values of cookies.</summary>
public sealed class QuarnWorkaroundCookieContainerHolder : CookieContainerHolder<CookieContainer>
{
    public QuarnWorkaroundCookieContainerHolder()
        : base(new()) => Trace.WriteLine("QuarnWorkaround版 CookiecontainerHolder 利用。");

    public override string GetCookieHeader(string url) => CookieContainer.GetCookieHeader(GetContainerUri(url));

    public override void SetCookies(string url, string setCookieHeader) =>
        CookieContainer.SetCookies(GetContainerUri(url), SplitCookieHeader(setCookieHeader));
}
