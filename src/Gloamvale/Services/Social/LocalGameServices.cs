using System.Text.Json;
using PvCommon;
using PvCommon.Storage;

namespace Pelvane.Gloamvale;

/// <summary>Game services on the player's own computer: no account, and one small file with the best scores and the achievements.</summary>
public sealed class LocalGameServices(IStorage storage, GameModel game, IPageDialogGroupGetter dialogs) : IGameServices
{
    public const string FileName = "standings.json";

    private Standings? _standings;

    public bool IsAuthenticated => true;

    public Task<bool> AuthenticateAsync() => Task.FromResult(true);

    public Task<SignInStatus> ManuallyAuthenticateAsync() => Task.FromResult(SignInStatus.Success);

    public Task<bool> ReportScoreAsync(string leaderboardId, long score) => ChangeAsync(standings =>
    {
        var isTime = game.Masters.Dungeons.Any(dungeon => dungeon.IsTimeAttack && dungeon.LeaderboardIds.CurrentPlatformId() == leaderboardId);
        if (standings.Scores.TryGetValue(leaderboardId, out var best) && (isTime ? best <= score : best >= score))
        {
            return false;
        }

        standings.Scores[leaderboardId] = score;
        return true;
    });

    public Task<bool> ReportAchievementAsync(string achievementId) => ChangeAsync(standings => standings.Achievements.Add(achievementId));

    public Task ShowLeaderboardsAsync() => ShowAsync(
        TermDefinition.RankingSelectionDialog.Leaderbord,
        from dungeon in game.Masters.Dungeons
        let id = dungeon.LeaderboardIds.CurrentPlatformId()
        where id is not null
        orderby dungeon.Order
        select Load().Scores.TryGetValue(id, out var best)
            ? CreateRow(dungeon, dungeon.IsTimeAttack ? TimeSpan.FromSeconds(best).FormatDigital() : best.ToSeparateString(), isReached: true)
            : CreateRow(dungeon, "—", isReached: false));

    public Task ShowAchievementsAsync() => ShowAsync(
        TermDefinition.RankingSelectionDialog.Achievement,
        from dungeon in game.Masters.Dungeons
        let id = dungeon.AchievementIds.CurrentPlatformId()
        where id is not null
        orderby dungeon.Order
        select CreateRow(dungeon, null, Load().Achievements.Contains(id)));

    /// <summary>The name of a dungeon that is still to be found stays a surprise.</summary>
    private StandingContentModel CreateRow(DungeonMaster dungeon, string? score, bool isReached) =>
        new(isReached || game.DungeonModel.IsUnlocked(dungeon.Id) ? dungeon.DungeonName : "???", dungeon.IsTimeAttack, score, isReached);

    private Task ShowAsync(string title, IEnumerable<StandingContentModel> rows) =>
        dialogs.GetCurrentPageDialogGroup().ShowAsync(new StandingsDialogModel(title, [.. rows]));

    /// <summary>A disk that fails loses nothing for good: the best runs are reported again at every start.</summary>
    private Task<bool> ChangeAsync(Func<Standings, bool> change)
    {
        try
        {
            if (change(Load()))
            {
                storage.Replace(FileName, JsonSerializer.SerializeToUtf8Bytes(_standings));
            }

            return Task.FromResult(true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{FileName} can't be kept up to date: {exception.Message}");
            return Task.FromResult(false);
        }
    }

    private Standings Load() => _standings ??= Read() ?? new Standings([], []);

    private Standings? Read()
    {
        if (!storage.Exists(FileName))
        {
            return null;
        }

        try
        {
            using var file = storage.OpenRead(FileName);
            return JsonSerializer.Deserialize<Standings>(file, JsonSerializerOptions.Strict);
        }
        catch (JsonException exception)
        {
            Log.Warning($"{FileName} is damaged, and is kept as {FileName}.damaged: {exception.Message}");
            storage.Copy(FileName, $"{FileName}.damaged", overwrite: true);
            return null;
        }
    }

    private sealed record Standings(Dictionary<string, long> Scores, HashSet<string> Achievements);
}
