using GeneratedCommon.Serialization;
using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps the replays that a suspended run goes on recording.</summary>
public sealed class DungeonReplayInterruptionStorage(IStorage storage, ISerializerFactory serializer, SaveCipherSettings cipher)
    : RunStorage<DungeonReplayInterruptionData>("replay-interruptiondata.dat", storage, serializer, cipher);
