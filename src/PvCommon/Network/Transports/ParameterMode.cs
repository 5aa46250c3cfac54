namespace GeneratedCommon.Api;

/// <summary>Where a request carries a parameter.</summary>
public enum ParameterMode
{
    None,
    Cookie,
    HttpHeader,
    PostParameter,
}
