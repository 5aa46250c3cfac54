namespace Pelvane.Gloamvale;

/// <summary>The best runs of a dungeon, perhaps with the one that the player comes from, or the newest runs of all.</summary>
public sealed class AdventureResultSelectionDialogModel
{
    private readonly MasterRepository _masters;
    private readonly DungeonModel _dungeonModel;
    private readonly AdventureResult? _lately;

    /// <summary>The ranking of a dungeon.</summary>
    public AdventureResultSelectionDialogModel(
        DungeonModel dungeonModel, int dungeonMasterId, AdventureResult? adventureResult, MasterRepository masters)
        : this(dungeonModel, masters, dungeonModel.RankingStorage.GetRanking(dungeonMasterId), adventureResult, isHistory: false)
    {
        IsTimeAttack = masters.GetDungeon(dungeonMasterId)!.DungeonType == DungeonType.TimeAttack;
        Title = IsTimeAttack ? TermDefinition.AdventureResultSelectionDialog.ClearTimeTitle : TermDefinition.AdventureResultSelectionDialog.Title;
    }

    /// <summary>The history of all dungeons.</summary>
    public AdventureResultSelectionDialogModel(DungeonModel dungeonModel, MasterRepository masters)
        : this(dungeonModel, masters, dungeonModel.RankingStorage.GetHistory().Concat(dungeonModel.RankingStorage.GetProtectedItems()), null, isHistory: true) =>
        Title = TermDefinition.AdventureResultSelectionDialog.History;

    private AdventureResultSelectionDialogModel(
        DungeonModel dungeonModel, MasterRepository masters, IEnumerable<AdventureResult> results, AdventureResult? lately, bool isHistory)
    {
        (_dungeonModel, _masters, _lately) = (dungeonModel, masters, lately);
        ContentModels = [.. results.Select(result =>
            new AdventureResultSelectionContentModel(isHistory ? 0 : result.Rank, result, result.Date == lately?.Date))];
        if (ContentModels.FirstOrDefault(static row => row.IsNew) is { } row)
        {
            (LatelyRank, CharacterImageId, IsStartFromCheckpoint) = (row.Rank, row.CharacterImageId, row.AdventureResult.IsStartFromCheckpoint);
        }
    }

    public string Title { get; } = "";

    public AdventureResultSelectionContentModel[] ContentModels { get; }

    public bool IsTimeAttack { get; }

    /// <summary>Whether the player comes from a run. What follows tells of that run.</summary>
    public bool ShowLatelyResult => _lately is not null;

    public int LatelyScore => _lately?.Score ?? 0;

    public TimeSpan LatelyTime => TimeSpan.FromSeconds(_lately?.ElapsedSeconds ?? 0);

    public bool IsGameOver => _lately?.ResultType == DungeonResultType.GameOver;

    /// <summary>Its place; none when it is not among the best.</summary>
    public int? LatelyRank { get; }

    /// <summary>Its hero; none when it is not among the best.</summary>
    public int? CharacterImageId { get; }

    public bool IsStartFromCheckpoint { get; }

    public AdventureResultDetailDialogModel CreateDetail(AdventureResult result) => new(_masters, result, _dungeonModel, protectButtonEnabled: true);
}
