namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps the run that the player can go on with.</summary>
public sealed class DungeonInterruptionStorage(SaveFolder folder)
    : RunStorage<DungeonInterruptionData>(FileName, folder)
{
    public const string FileName = "interruptiondata.dat";

    public bool Exists() => ExistsStorage(FileName);

    /// <summary>Reads a run from JSON.</summary>
    public DungeonInterruptionData? Deserialize(string text) => DeserializeFromString(text);

    /// <summary>Reads what the workbench has copied to the clipboard.</summary>
    public DebugDungeonInterruptionData? Debug_Deserialize(string text) => DeserializeFromString<DebugDungeonInterruptionData>(text);
}
