/*
 * Checks the order of results in RankingStorage, which of them are kept, and how old ones are
 * read. Results go in through the two Add helpers or directly, and come out as ranking, history or
 * protected items. The limits in _game are four ranked results, two in the history and one
 * protected, so a handful of runs is enough to push some out. Replays are stored apart under the
 * UTC time of their run and must disappear with its result.
 */
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;

namespace Gloamvale.Tests.Game;

public sealed class RankingTests : IDisposable
{
    private const int Well = 1;
    private const int Race = 2;

    private static readonly CharacterMaster[] Heroes = [new() { Id = 0, Name = "Wren" }];

    private readonly TestGame _game = new(
        new DungeonMaster[] { new() { Id = Well, DungeonName = "Well" }, new() { Id = Race, DungeonName = "Race", DungeonType = DungeonType.TimeAttack } },
        Heroes,
        new GameSettingMaster[] { new GameSettingMasterDungeon { Id = 0, ScoreRankingMaxCount = 4, HistoryMaxCount = 2, ProtectionMaxCount = 1 } });

    private RankingStorage Rankings => _game.Model.DungeonModel.RankingStorage;

    private DungeonReplayStorage Replays => _game.Model.DungeonModel.DungeonReplayStorage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void EqualResultsShareARankAndTheOlderComesFirst()
    {
        Add(Well, day: 3, score: 100);
        Add(Well, day: 2, score: 90);

        // By its clock, this one is the newest.
        Add(Well, new DateTimeOffset(2026, 1, 3, 9, 0, 0, TimeSpan.FromHours(14)), 100);

        // Equal scores share rank 1 and the next score gets 2, not 3.
        Assert.Equal([(100, 1), (100, 1), (90, 2)], Rankings.GetRanking(Well).Select(result => (result.Score, result.Rank)));
        // Nine o'clock at +14 hours is 19:00 UTC on the 2nd, five hours before the run of the 3rd.
        // That makes it the older of the two equals, so dates must be compared as instants.
        Assert.Equal([2, 3, 2], Rankings.GetRanking(Well).Select(result => result.Date.UtcDateTime.Day));
        _game.Restart();
        Assert.Equal([1, 1, 2], Rankings.GetRanking(Well).Select(result => result.Rank));

        // New tables take effect without a restart, so the name must not stay fixed at the time a
        // result was added.
        _game.Model.Masters = new CacheMasterRepository([new DungeonMaster[] { new() { Id = Well, DungeonName = "井戸" } }, Heroes]);
        Assert.Equal("井戸", Rankings.GetRanking(Well).First().DungeonMaster?.DungeonName);
    }

    [Fact]
    public void ARaceIsWonByTimeAndLostByFloors()
    {
        Add(Race, 1, score: 900, lap: [60, 0]);
        Add(Race, 2, score: 100, lap: [60, 80]);
        Add(Race, 3, score: 10, seconds: 200, type: DungeonResultType.GameClear);
        Add(Race, 4, score: 20, seconds: 300, type: DungeonResultType.GameClear);

        // Clears come first, the faster one ahead. Among the lost runs two finished laps beat one,
        // a lap of 0 counting as not finished. The scores run against this order to show that they
        // don't decide it.
        Assert.Equal([10, 20, 100, 900], Rankings.GetRanking(Race).Select(result => result.Score));
    }

    [Fact]
    public void WhatIsNeitherGoodNorNewNorProtectedIsForgotten()
    {
        // The scores fall from 99 to 94, so days 1 to 4 take the ranked places, and days 5 and 6
        // stay because they are the newest.
        for (var day = 1; day <= 6; day++)
        {
            Add(Well, day, score: 100 - day);
            Replays.Save($"2026010{day}000000", new(new(), new(19, [], null, null)));
        }

        // Nine o'clock at +9 hours is midnight UTC, so this finds the run of day 5. It uses up the
        // one protection, and day 6 is refused. Taking protection from day 9, which has no result
        // yet, still succeeds.
        Assert.True(Rankings.TrySetProtect(new(2026, 1, 5, 9, 0, 0, TimeSpan.FromHours(9)), true));
        Assert.False(Rankings.TrySetProtect(Day(6), true));
        Assert.True(Rankings.TrySetProtect(Day(9), false));
        Add(Well, 7, score: 1);
        Add(Well, 8, score: 2);
        Add(Well, 9, score: 3);

        // Day 5 outlives the newer runs because it is protected, while day 6 is gone together with
        // its replay. Day 7 is still ranked although the history shows two runs.
        Assert.Equal([1, 2, 3, 4, 5, 9, 8, 7], Rankings.GetRanking(Well).Select(result => result.Date.Day));
        Assert.Equal([9, 8], Rankings.GetHistory().Select(result => result.Date.Day));
        Assert.Equal([5], Rankings.GetProtectedItems().Select(result => result.Date.Day));
        Assert.Equal((true, false), (Replays.Exists("20260105000000"), Replays.Exists("20260106000000")));

        // Clearing removes protected results as well, and their replays with them.
        _game.Model.DungeonModel.ClearScoreRankings();
        Assert.Empty(Rankings.Ranking);
        Assert.False(Replays.Exists("20260105000000"));
    }

    [Theory]
    [InlineData(DungeonResultType.GameClear, 1, null, 129)]
    [InlineData(DungeonResultType.GameClear, null, 1, null)]
    [InlineData(DungeonResultType.GameClear, 1, 2, 1)]
    [InlineData(DungeonResultType.GameOver, 1, null, 1)]
    public void OldClearsWentWithoutContinues(DungeonResultType type, int? seals, int? version, int? expected)
    {
        Rankings.Add(new() { DungeonMasterId = Well, ResultContent = "", ResultType = type, Sealed = (SealType?)seals, AppInternalVersion = version });
        _game.Restart();

        // After the restart, a clear that has seals but no version carries the flag 128 too, so 1
        // becomes 129. A clear with a version and a lost run keep what they had.
        Assert.Equal((SealType?)expected, Rankings.GetRanking(Well).Single().Sealed);
    }

    private static DateTimeOffset Day(int day) => new(2026, 1, day, 0, 0, 0, TimeSpan.Zero);

    private void Add(int dungeon, int day, int score, int seconds = 0, int[]? lap = null, DungeonResultType type = DungeonResultType.GameOver) =>
        Add(dungeon, Day(day), score, seconds, lap, type);

    private void Add(int dungeon, DateTimeOffset date, int score, int seconds = 0, int[]? lap = null, DungeonResultType type = DungeonResultType.GameOver) =>
        Rankings.Add(new()
        {
            DungeonMasterId = dungeon, ResultContent = "", ResultType = type, Date = date, Score = score, ElapsedSeconds = seconds, LapRecordsSeconds = lap,
        });
}
