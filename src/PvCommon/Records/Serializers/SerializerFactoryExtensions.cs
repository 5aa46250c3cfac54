namespace GeneratedCommon.Serialization;

public static class SerializerFactoryExtensions
{
    public static IDeserializer GetDeserializer(this ISerializerFactory factory, byte[] data) => factory.GetDeserializer(new ArraySegment<byte>(data));
}
