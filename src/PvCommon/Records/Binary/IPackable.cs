namespace GeneratedCommon.Serialization.Binary;

/// <summary>A record that writes and reads its own fields in the binary format.</summary>
public interface IPackable
{
    /// <summary>A bit for each field, lowest first, that tells whether the field holds something.</summary>
    ulong GetPresence();

    /// <summary>Writes the fields that hold something, in order.</summary>
    void Pack(MessagePackSerializer packer);

    /// <summary>Reads the fields that are present, in order.</summary>
    void Unpack(MessagePackDeserializer unpacker, ulong presence);
}
