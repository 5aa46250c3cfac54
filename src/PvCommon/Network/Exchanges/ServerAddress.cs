namespace PvCommon.Http;

internal static class ServerAddress
{
    /// <summary>The address, if nobody on the way can read or change what is sent there.</summary>
    public static Uri Check(string url)
    {
        var uri = new Uri(url, UriKind.Absolute);
        return uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback)
            ? uri
            : throw new ArgumentException($"{GetOrigin(url)} would be asked in plain text. Use an https address; http serves only this machine.", nameof(url));
    }

    /// <summary>Scheme, host and port.</summary>
    public static Uri GetOrigin(string url) =>
        new(new Uri(url, UriKind.Absolute).GetComponents(UriComponents.SchemeAndServer, UriFormat.UriEscaped));
}
