namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps the result of a finished run until it has been brought home.</summary>
public sealed class DungeonResultStorage(SaveFolder folder)
    : RunStorage<DungeonResultData>("resulting_data.dat", folder);
