using Pelvane.Gloamvale.Game;

namespace InGame;

/// <summary>Keeps the result of a finished run in a file until the page has brought it home.</summary>
public sealed class DungeonResultManager(DungeonResultStorage resultStorage, MasterRepository masters)
{
    public DungeonResultStorage ResultStorage { get; } = resultStorage;

    public DungeonResultData? ResultData { get; private set; }

    /// <summary>Whether the run has only been left, and not ended.</summary>
    public bool IsInterrupted => ResultData is null;

    public void Save(DungeonResultData resultData)
    {
        resultData.SetRepository(masters);
        ResultData = resultData;
        ResultStorage.Save(resultData);
    }

    /// <summary>A reward may turn a defeat into an escape.</summary>
    public void OverwriteResultType(DungeonResultType resultType)
    {
        if (ResultData is not null)
        {
            ResultData.ResultType = resultType;
            ResultStorage.Save(ResultData);
        }
    }

    public ReplayManager CreateReplayManager(int replayTurns) =>
        new(replayTurns, ReplayBuffer.From(ResultData?.DungeonReplayData), null, null, isRestoreFromInterruption: false);

    /// <summary>Takes up the result of a run after which the program had ended.</summary>
    public void Resume()
    {
        ResultData = ResultStorage.Read();
        ResultData?.SetRepository(masters);
    }

    public bool Exists() => ResultStorage.Exists();

    public void Delete()
    {
        ResultData = null;
        ResultStorage.Delete();
    }

    /// <summary>Makes way for the next run, but keeps the file.</summary>
    public void SetAside()
    {
        ResultData = null;
        ResultStorage.SetAside();
    }
}
