using System.Diagnostics.CodeAnalysis;
using GeneratedCommon;

namespace Pelvane.Gloamvale.Game;

/// <summary>Remembers finished runs: the best of each dungeon, the newest of all, and those that the player protects.</summary>
public sealed class RankingStorage(
    Func<MasterRepository> getMasters,
    SaveFolder folder,
    DungeonReplayStorage replays)
    : SaveDataStorage<Ranking>(folder)
{
    public const string FileName = "ranking.dat";

    /// <summary>The version of results whose seals say whether the player did without continues.</summary>
    public const int CurrentRankingDataVersion = 2;

    private Dictionary<int, AdventureResult[]>? _ranking;
    private MasterRepository? _masters;

    /// <summary>Results that can't be shown, such as those of dungeons or heroes that the tables lack. They stay in the file.</summary>
    private AdventureResult[] _unknown = [];

    /// <summary>The results of each dungeon in the order of their ranks.</summary>
    public IReadOnlyDictionary<int, AdventureResult[]> Ranking => Results;

    private Dictionary<int, AdventureResult[]> Results
    {
        get
        {
            if (!Exists())
            {
                (_ranking, _unknown) = ([], []);
                Save();
            }
            else if (_ranking is null || _masters != getMasters())
            {
                // After a change of language, the results have to speak it, too.
                Read();
            }

            _masters = getMasters();
            return _ranking;
        }
    }

    private IEnumerable<AdventureResult> NewestFirst => Results.Values.SelectMany(results => results).OrderByDescending(result => result.Date);

    private GameSettingMasterDungeon Settings => getMasters().DungeonSettingMaster;

    /// <summary>Takes the results anew from the file.</summary>
    [MemberNotNull(nameof(_ranking))]
    public void Read() => _ranking = ToRanking(ReadRanking());

    /// <summary>All results as the file has them.</summary>
    public Ranking? GetRanking() => ReadRanking();

    public IEnumerable<AdventureResult> GetRanking(int dungeonMasterId) => Results.GetValueOrDefault(dungeonMasterId) ?? [];

    /// <summary>The newest results that aren't protected.</summary>
    public IEnumerable<AdventureResult> GetHistory() => NewestFirst.Where(result => !result.IsProtected).Take(Settings.HistoryMaxCount);

    public IEnumerable<AdventureResult> GetProtectedItems() => NewestFirst.Where(result => result.IsProtected);

    /// <summary>Files a result, and forgets those of its dungeon that are neither among the best, nor among the newest, nor protected.</summary>
    public void Add(AdventureResult result)
    {
        var old = NewestFirst.Where(other => !other.IsProtected).Skip(Settings.HistoryMaxCount).ToHashSet();

        // The program may have ended after it had filed this result, but before it had brought the items home.
        var others = GetRanking(result.DungeonMasterId).Where(other => other.Date != result.Date);
        var ranked = Rank(result.DungeonMasterId, others.Append(result));
        AdventureResult[] forgotten = [.. ranked.Skip(Settings.ScoreRankingMaxCount).Where(old.Contains)];
        Results[result.DungeonMasterId] = Rank(result.DungeonMasterId, ranked.Except(forgotten));
        Save();
        foreach (var other in forgotten)
        {
            replays.Delete(other.ReplayDataFileNamePrefix);
        }
    }

    /// <summary>Protects the result of a date, or no longer; false when no further one can be protected.</summary>
    /// <remarks>A run that is still to be filed takes its protection with it, so an unknown date is no failure.</remarks>
    public bool TrySetProtect(DateTimeOffset date, bool isProtected)
    {
        if (isProtected && GetProtectedItems().Count() >= Settings.ProtectionMaxCount)
        {
            return false;
        }

        if (Results.Values.SelectMany(results => results).FirstOrDefault(result => result.Date == date) is { } found)
        {
            found.IsProtected = isProtected;
            Save();
        }

        return true;
    }

    /// <summary>The record as it is in the file; null if there is none, or none that can be read.</summary>
    public Ranking? ReadRanking()
    {
        var ranking = LoadStorageIfReadable(FileName).With(getMasters());
        foreach (var result in ranking?.Results ?? [])
        {
            if (result is { ResultType: DungeonResultType.GameClear, Sealed: { } seals } && (result.AppInternalVersion ?? 0) < CurrentRankingDataVersion)
            {
                result.Sealed = seals | SealType.Continue;
            }
        }

        return ranking;
    }

    public void ResetRanking(Ranking? ranking)
    {
        _ranking = ToRanking(ranking.With(getMasters()));
        SaveStorage(FileName, ranking);
    }

    public void Save() => SaveStorage(FileName, new(
    [
        .. _ranking!.Values.SelectMany(results => results).Concat(_unknown)
            .GroupBy(result => result.DungeonMasterId)
            .Select(dungeon => new RankingItem(dungeon.Key, [.. dungeon])),
    ]));

    public bool Exists() => ExistsStorage(FileName);

    public void Delete() => DeleteStorage(FileName);

    /// <summary>What ranks a result: lower keys come first, and equal ones share a rank.</summary>
    private static (int, int, int) GetRankKey(AdventureResult result, bool isTimeAttack) => result switch
    {
        _ when !isTimeAttack => (0, 0, -result.Score),
        { ResultType: DungeonResultType.GameClear } => (0, result.ElapsedSeconds, 0),
        _ => (1, -(result.LapRecordsSeconds?.Count(seconds => seconds > 0) ?? 0), -result.Score),
    };

    private Dictionary<int, AdventureResult[]> ToRanking(Ranking? ranking)
    {
        var isKnown = (ranking?.Results ?? []).ToLookup(result => result is { DungeonMaster: not null, CharacterMaster: not null, ResultContent: not null });
        _unknown = [.. isKnown[false]];
        return isKnown[true].GroupBy(result => result.DungeonMasterId).ToDictionary(dungeon => dungeon.Key, dungeon => Rank(dungeon.Key, dungeon));
    }

    /// <summary>Orders the results of a dungeon and tells each its rank.</summary>
    private AdventureResult[] Rank(int dungeonMasterId, IEnumerable<AdventureResult> results)
    {
        var isTimeAttack = getMasters().GetDungeon(dungeonMasterId) is { IsTimeAttack: true };
        AdventureResult[] ranked = [.. results.OrderBy(result => GetRankKey(result, isTimeAttack)).ThenBy(result => result.Date)];
        var rank = 0;
        foreach (var equals in ranked.GroupBy(result => GetRankKey(result, isTimeAttack)))
        {
            rank++;
            foreach (var result in equals)
            {
                result.Rank = rank;
            }
        }

        return ranked;
    }
}
