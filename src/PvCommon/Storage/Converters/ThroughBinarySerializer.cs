namespace PvCommon.Storage;

/// <summary>Hands on the very array that it is given.</summary>
public sealed class ThroughBinarySerializer : IBinarySerializer<byte[]>
{
    public byte[] Serialize(byte[] value) => value;

    public byte[] Deserialize(byte[] value) => value;
}
