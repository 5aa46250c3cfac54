namespace Pelvane.Gloamvale;

/// <summary>What runs in the dungeons have to do with the player's progress.</summary>
public sealed class DungeonModel : ChildModelBase
{
    public static bool UpdateDungeonRecords(SyncRepository repository, int saveDataVersion) => repository.DataVersion < saveDataVersion;
}
