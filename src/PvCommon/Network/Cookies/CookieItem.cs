namespace PvCommon.Http.Cookies;

public readonly record struct CookieItem(string Key, string Value)
{
    public override string ToString() => $"{Key}={Value}";
}
