namespace GeneratedCommon.Serialization;

/// <summary>The simplest format: each key, count and value on a line of its own. It holds neither null nor a line break.</summary>
public sealed class SampleSerializerFactory : ISerializerFactory
{
    public ISerializer GetSerializer(bool indent = false) => new SampleSerializer();

    public IDeserializer GetDeserializer(ArraySegment<byte> data) => new SampleDeserializer(data);
}
