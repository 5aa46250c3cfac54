using GeneratedCommon.Serialization;
using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps the result of a finished run until it has been brought home.</summary>
public sealed class DungeonResultStorage(IStorage storage, ISerializerFactory serializer, SaveCipherSettings cipher)
    : RunStorage<DungeonResultData>("resulting_data.dat", storage, serializer, cipher);
