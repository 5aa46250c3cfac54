namespace GeneratedCommon.Serialization;

/// <summary>A data format.</summary>
public interface ISerializerFactory
{
    /// <param name="indent">Asks for a layout that people like to read, where the format has one.</param>
    ISerializer GetSerializer(bool indent = false);

    /// <summary>Reads the caller's array, which must stay as it is meanwhile.</summary>
    IDeserializer GetDeserializer(ArraySegment<byte> data);
}
