namespace GeneratedCommon.Serialization.Json;

/// <summary>The input isn't what was asked for; the message is the offending token or word.</summary>
public sealed class JsonDeserializerException(string message, JsonDiagnostics diagnostics) : Exception(message)
{
    public JsonDiagnostics Diagnostics { get; } = diagnostics;
}
