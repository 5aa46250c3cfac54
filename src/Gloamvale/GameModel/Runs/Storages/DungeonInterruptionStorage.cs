using GeneratedCommon.Serialization;
using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps the run that the player can go on with.</summary>
public sealed class DungeonInterruptionStorage(IStorage storage, ISerializerFactory serializer, SaveCipherSettings cipher)
    : RunStorage<DungeonInterruptionData>("interruptiondata.dat", storage, serializer, cipher);
