using GeneratedCommon.Serialization;
using PvCommon.Storage;

namespace Pelvane.Gloamvale;

public sealed class SyncResultStorage(IStorage storage, ISerializerFactory serializer)
{
    private readonly IStorage _storage = storage.OpenFolder("SyncResult");

    public SyncResult? Load() => serializer.DeserializeFromBytes<SyncResult>(_storage.ReadBytes("SyncResult.dat1"));

    public void Save(SyncResult snapshot) => _storage.Replace("SyncResult.dat1", serializer.SerializeToBytes(snapshot));
}
