namespace Pelvane.Gloamvale;

/// <summary>Says whether a finished run can be watched again.</summary>
public static class ReplayDataFileValidationChecker
{
    /// <summary>Before it, runs drew other numbers.</summary>
    private const int OldestVersion = 18;

    public static ReplayDataFileValidationResult Validate(AdventureResult adventureResult, DungeonModel dungeonModel) =>
        dungeonModel.DungeonReplayStorage.Read(adventureResult.ReplayDataFileNamePrefix) switch
        {
            null => new(false, TermDefinition.Common.ReplayDataNotFoundErrorMessage),
            { HistoryData.Version: < OldestVersion } => new(false, TermDefinition.Common.CannotReplayDueToApplicationOldErrorMessage),
            _ => new(true),
        };
}
