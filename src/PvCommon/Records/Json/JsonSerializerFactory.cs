namespace GeneratedCommon.Serialization.Json;

/// <summary>The text format of options and consent: members by name, in the order of the record's fields.</summary>
public sealed class JsonSerializerFactory(JsonSerializeSettings serializeSettings) : ISerializerFactory
{
    public static readonly JsonSerializerFactory Instance = new();

    public JsonSerializerFactory()
        : this(JsonSerializeSettings.None)
    {
    }

    /// <summary>The value as compact text; null for null.</summary>
    public static string? Serialize(object? value) => Instance.SerializeToString(value);

    public static T? Deserialize<T>(string? json) => Instance.DeserializeFromString<T>(json);

    public ISerializer GetSerializer(bool indent = false) => new JsonSerializer(serializeSettings, indent);

    public IDeserializer GetDeserializer(ArraySegment<byte> data) => new JsonDeserializer(data, serializeSettings);
}
