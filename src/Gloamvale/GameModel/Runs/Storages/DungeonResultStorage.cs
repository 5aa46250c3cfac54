namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps the result of a finished run until it has been brought home.</summary>
public sealed class DungeonResultStorage(SaveFolder folder)
    : RunStorage<DungeonResultData>(FileName, folder)
{
    public const string FileName = "resulting_data.dat";

    public bool Exists() => ExistsStorage(FileName);
}
