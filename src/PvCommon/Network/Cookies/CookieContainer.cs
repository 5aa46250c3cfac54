namespace PvCommon.Http.Cookies;

/// <summary>A jar that keeps names and values and ignores all attributes. A cookie goes back only to the origin that set it.</summary>
public sealed class CookieContainer
{
    /// <summary>For each origin, its cookies in the order in which they first came.</summary>
    public Dictionary<string, OrderedDictionary<string, string>> DomainTable { get; set; } = [];

    public static IEnumerable<CookieItem> CreateCookies(IEnumerable<string> cookieStrings) => cookieStrings.Select(static text =>
        CookieString.Substring(text, CookieString.SplitSemicolon(text).First()).Split('=', 2, StringSplitOptions.TrimEntries) is [var key, var value]
            ? new CookieItem(key, value)
            : throw new FormatException("A cookie lacks the '=' between its name and its value."));

    public void SetCookies(Uri uri, string[] cookieStrings)
    {
        ArgumentNullException.ThrowIfNull(uri);
        ArgumentNullException.ThrowIfNull(cookieStrings);
        lock (DomainTable)
        {
            DomainTable.TryAdd(GetKey(uri), []);
            var cookies = DomainTable[GetKey(uri)];
            foreach (var (key, value) in CreateCookies(cookieStrings))
            {
                cookies[key] = value;
            }
        }
    }

    /// <summary>The "Cookie" header for an address; empty without cookies.</summary>
    public string GetCookieHeader(Uri uri)
    {
        lock (DomainTable)
        {
            return string.Join(';', DomainTable.GetValueOrDefault(GetKey(uri))?.Select(static cookie => new CookieItem(cookie.Key, cookie.Value)) ?? []);
        }
    }

    private static string GetKey(Uri uri) => ServerAddress.GetOrigin(uri.AbsoluteUri).AbsoluteUri;
}
