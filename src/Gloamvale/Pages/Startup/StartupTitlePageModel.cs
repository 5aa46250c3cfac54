using InGame;

namespace Pelvane.Gloamvale.Pages.Startup;

/// <summary>What the last session has left unfinished.</summary>
public sealed class StartupTitlePageModel(StartupGroupModel groupModel)
{
    public StartupGroupModel GroupModel => groupModel;

    public DungeonModel DungeonModel => groupModel.GameModel.DungeonModel;

    public InterruptionManager InterruptionManager =>
        field ??= new(DungeonModel.DungeonInterruptionStorage, DungeonModel.DungeonReplayInterruptionStorage);

    public DungeonResultManager DungeonResultManager => field ??= new(DungeonModel.DungeonResultStorage, groupModel.GameModel.Masters);

    /// <summary>Whether a run waits to go on, or its result to be brought home.</summary>
    public bool IsDungeonSuspended => InterruptionManager.Exists() || DungeonResultManager.Exists();

    /// <summary>Gives up that run with everything that was carried in it.</summary>
    public void DeleteRun()
    {
        InterruptionManager.Delete();
        DungeonResultManager.Delete();
    }
}
