namespace GeneratedCommon.Serialization.Binary;

/// <summary>The binary format of master tables and save files: fields by position, without names or types.</summary>
public sealed class MessagePackSerializerFactory : ISerializerFactory
{
    public static readonly MessagePackSerializerFactory Instance = new();

    public ISerializer GetSerializer(bool indent = false) => new MessagePackSerializer();

    public IDeserializer GetDeserializer(ArraySegment<byte> data) => new MessagePackDeserializer(data);
}
