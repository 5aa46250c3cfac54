namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps the run that the player can go on with.</summary>
public sealed class DungeonInterruptionStorage(SaveFolder folder)
    : RunStorage<DungeonInterruptionData>("interruptiondata.dat", folder);
