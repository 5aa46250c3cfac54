using GeneratedCommon.Serialization;
using Pelvane.Gloamvale.Game;

namespace Pelvane.Gloamvale;

/// <summary>Turns a backup into one block and back, in the form of a save file.</summary>
public sealed class BackupSerializer(ISerializerFactory serializer, SaveCipherSettings cipher)
{
    private readonly SaveFormat _format = new(serializer, cipher);

    public byte[] Serialize(Backup backup) => SaveDataStorage<Backup>.SerializeStorage(_format, backup);

    /// <exception cref="FormatException">The block is damaged, or from a newer version.</exception>
    public Backup? Deserialize(byte[] data) => SaveDataStorage<Backup>.DeserializeStorage(_format, data);
}
