namespace GeneratedCommon.Serialization.PerfInterop;

/// <summary>The fast format behind the interface of the other formats. It takes single fast records and aliases.</summary>
public sealed class SerializerFactory : ISerializerFactory
{
    public static SerializerFactory Instance { get; } = new();

    public ISerializer GetSerializer(bool indent = false) => new Serializer();

    public IDeserializer GetDeserializer(ArraySegment<byte> data) => new Deserializer(data);
}
