namespace GeneratedCommon;

/// <summary>The dictionary and text forms of a value that carries nothing.</summary>
public static class NullExtensions
{
    public static Dictionary<string, object> ToDictionary(this Null? x) => [];

    public static Null? Parse(IDictionary<string, object>? dic) => null;

    public static Null? Parse(string? text) => null;
}
