/*
 * Gives every type a ToJson call that passes the value to JsonSerializerFactory.
 */
namespace GeneratedCommon.Serialization.Json;

public static class ToJsonExtensions
{
    public static string? ToJson<T>(this T value) => JsonSerializerFactory.Serialize(value);
}
