/*
 * Checks what the end of a run changes: gold, play counts, rankings, newly opened dungeons,
 * rewards and items brought home. The tests build a run with Result, pass it to AddAdventureResult
 * with the way it ended, and read the outcome from the models or the repository. The four dungeons
 * differ in kind: Well has a checkpoint and rewards, Puzzle is a puzzle, Feast can be cleared
 * once, and Tower opens after Well. The last tests cover saving, the upgrade of older records and
 * the rescue of items from an interrupted run.
 */
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Game;

public sealed class RunResultTests : IDisposable
{
    private const int Well = 1;
    private const int Puzzle = 2;
    private const int Feast = 3;
    private const int Tower = 4;

    private const int Sword = 100;
    private const int Gold = 800;
    private const int Hat = 1200;

    private readonly TestGame _game = new(
        new DungeonMaster[]
        {
            new()
            {
                Id = Well, DungeonName = "Well", FloorCount = 12, Checkpoint = new(10, 1), DungeonRewards =
                [
                    new(5, null, [new(1, 2), new(2, 1)]),
                    new(null, 1, null),
                ],
            },
            new() { Id = Puzzle, DungeonName = "Puzzle", DungeonType = DungeonType.Puzzle },
            new() { Id = Feast, DungeonName = "Feast", IsOneTime = true },
            new() { Id = Tower, DungeonName = "Tower", DungeonType = DungeonType.TimeAttack, UnlockCondition = new UnlockConditionDungeon(Well, 1) },
        },
        new CharacterMaster[] { new() { Id = 2, Name = "Poppy" } },
        new ItemMaster[]
        {
            new() { Id = Sword, Name = "Sword", Type = ItemCategoryType.Weapon },
            new() { Id = Gold, Name = "Gold", Type = ItemCategoryType.Gold },
            new() { Id = Hat, Name = "Hat", Type = ItemCategoryType.Headgear },
        },
        new GiftMaster[] { new() { Id = 1, Name = "Gift", Items = [new(Hat, 0), new(Gold, 500), new(Sword, 2)] }, new() { Id = 2, Name = "Sword", Items = [new(Sword, 0)] } },
        new GameSettingMaster[]
        {
            new GameSettingMasterDungeon { Id = 0, ScoreRankingMaxCount = 9, HistoryMaxCount = 9 },
            new GameSettingMasterGifts { Id = 6, DailyGiftMasterId = 1 },
            new GameSettingMasterGallerySetting { Id = 8 },
        });

    private DungeonModel Dungeons => _game.Model.DungeonModel;

    /// <summary>
    /// Looks the record up on each use, so it follows a restart. It needs a run or a stored record
    /// of the Well first, as there is no fallback for a missing one.
    /// </summary>
    private ActionRecordDungeon WellRecord => _game.Model.Repository.DungeonRecords.GetItem(new(Well))!;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Gold comes home from a clear or an escape with all items, but not from the puzzle. Giving
    /// up, puzzles and the one-time dungeon stay out of the ranking. Escapes and giving up count
    /// neither as cleared nor as failed.
    /// </summary>
    [Theory]
    [InlineData(Well, DungeonResultType.GameClear, 20, true, 1, 0)]
    [InlineData(Well, DungeonResultType.GameOver, 0, true, 0, 1)]
    [InlineData(Well, DungeonResultType.EscapeWithAllItems, 20, true, 0, 0)]
    [InlineData(Well, DungeonResultType.EscapeWithOnlyEquipments, 0, true, 0, 0)]
    [InlineData(Well, DungeonResultType.GiveUp, 0, false, 0, 0)]
    [InlineData(Puzzle, DungeonResultType.GameClear, 0, false, 1, 0)]
    [InlineData(Feast, DungeonResultType.GameClear, 20, false, 1, 0)]
    public void EachEndOfARunCountsInItsWay(int dungeon, DungeonResultType type, int gold, bool isRanked, int cleared, int failed)
    {
        // The return value tells whether the run entered the ranking, which the last assertion
        // confirms by asking for the best result.
        Assert.Equal(isRanked, Dungeons.AddAdventureResult(type, Result(dungeon)));

        var record = _game.Model.Repository.DungeonRecords.GetItem(new(dungeon))!;
        // One play and floor 7 are recorded however the run ended, even after giving up.
        Assert.Equal((gold, cleared, failed, 1, 7), (_game.Model.Repository.Gold.Item, record.AchievedCount, record.FailCount, record.TotalPlayCount, record.CompletedFloorNumber));
        Assert.Equal((2, false), (_game.Model.CharacterModel.LatestSelectedCharacterId, _game.Model.HomeModel.IsBoosting.Item));
        Assert.Equal(isRanked, Dungeons.GetBestAdventureResult(dungeon) is not null);
    }

    [Fact]
    public void OnlyClearsWithoutHelpAreSpecial()
    {
        // The boosted clear adds to neither special count, the one from the checkpoint adds to its
        // own count, and the last one to the plain special count. A used continue doesn't prevent
        // that.
        Clear(isBoosted: true, isFromCheckpoint: false, SealType.Potion);
        Clear(isBoosted: false, isFromCheckpoint: true, null);
        Clear(isBoosted: false, isFromCheckpoint: false, SealType.Continue);

        Assert.Equal((3, 1, 1), (WellRecord.AchievedCount, WellRecord.SpecialAchievedCount, WellRecord.SpecialAchievedCountFromCheckpoint));
        // The seals of the clears are joined, and the clear without seals takes none away.
        Assert.Equal(SealType.Potion | SealType.Continue, Dungeons.GetSealed(_game.Model.Masters.GetDungeon(Well)!));
        Assert.Equal([true, true, true], Dungeons.GetAchievement(Well).Values);

        void Clear(bool isBoosted, bool isFromCheckpoint, SealType? seals)
        {
            var result = Result(Well);
            (result.IsSkinDiving, result.IsBoosted, result.IsStartFromCheckpoint, result.Sealed) = (true, isBoosted, isFromCheckpoint, seals);
            Dungeons.AddAdventureResult(DungeonResultType.GameClear, result);
        }
    }

    [Fact]
    public void DungeonsThatOpenAfterARunAreNew()
    {
        Assert.Equal([(Well, true, false), (Puzzle, true, false), (Feast, true, false), (Tower, false, false)], List());

        Dungeons.AddAdventureResult(DungeonResultType.GameClear, Result(Well));
        Dungeons.AddAdventureResult(DungeonResultType.GameClear, Result(Feast));
        // One clear of the Well meets the condition of the Tower, which appears unlocked and new.
        // The Feast leaves the list because it can be done once.
        Assert.Equal([(Well, true, false), (Puzzle, true, false), (Tower, true, true)], List());

        // Giving up is enough to end the newness, since what matters is that the dungeon was
        // entered.
        Dungeons.AddAdventureResult(DungeonResultType.GiveUp, Result(Tower));
        Assert.Equal((Tower, true, false), List().Last());

        IEnumerable<(int, bool, bool)> List() => [.. Dungeons.DungeonItems.Select(master => (master.Id, master.IsUnlocked, master.IsNew))];
    }

    /// <summary>
    /// The checkpoint lies on floor 10, and whoever completed floor 9 has reached it. So 9 is the
    /// lowest number that passes and 8 the highest that fails.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(8, false)]
    [InlineData(9, true)]
    [InlineData(15, true)]
    public void WhoeverReachedTheCheckpointMayStartThere(int completed, bool mayStart)
    {
        var result = Result(Well);
        result.CompletedFloorNumber = completed;
        Dungeons.AddAdventureResult(DungeonResultType.GameOver, result);

        Assert.Equal(mayStart, Dungeons.TryStartFromCheckpoint(Well, out var checkpoint));
        // The checkpoint is handed out even when the player may not start there, so callers must
        // go by the return value and not by null.
        Assert.Equal(10, checkpoint?.FloorNumber);
        Assert.False(Dungeons.TryStartFromCheckpoint(Puzzle, out _));
    }

    [Fact]
    public void AFloorRewardWaitsUntilItIsOpened()
    {
        Assert.Null(Dungeons.GetDungeonReward(1, Well, 4));
        // On floor 5 the gift depends on the hero: gift 2 for hero 1 and gift 1 for hero 2. The
        // reward without a floor belongs to the last one, which is 12 here.
        Assert.Equal([2, 1, 1], [GiftOf(1, 5), GiftOf(2, 5), GiftOf(1, 12)]);

        // The second call must give nothing. Gift 1 holds 500 gold, a sword and a hat, and the
        // assertions below find each of them once.
        Dungeons.OpenDungeonReward(1);
        Dungeons.OpenDungeonReward(1);

        Assert.Null(GiftOf(1, 12));
        Assert.Equal(500, _game.Model.Repository.Gold.Item);
        Assert.Equal(Sword, Assert.Single(_game.Model.Repository.StorehouseItems.Items).ItemMasterId);
        // The hat goes to the acquired ids and takes no place in the storehouse.
        Assert.Equal(new(Hat), Assert.Single(_game.Model.Repository.AcquiredItemIds.Items));

        int? GiftOf(int character, int floor) => Dungeons.GetDungeonReward(character, Well, floor)?.Id;
    }

    [Fact]
    public void ARunAndEachRewardAreOneSave()
    {
        // Stores a state before the first action, so that there is an earlier save to return to.
        _game.Model.ItemModel.AddGold(1);
        _game.Restart();
        Action[] actions =
        [
            () => Dungeons.AddAdventureResult(DungeonResultType.GameClear, Result(Well)),
            () => Dungeons.OpenDungeonReward(1),
            () => Dungeons.OpenTimeAttackReward(1),
            () => _game.Model.HomeModel.OpenOneTimeGift(1),
            () => _game.Model.HomeModel.OpenDailyGift(DateTimeOffset.UtcNow),
        ];
        foreach (var act in actions)
        {
            var before = _game.State;
            act();
            Assert.NotEqual(before, _game.State);
            // The backup must equal the state before the action, which holds if the action saved
            // once. It also gives the next action the same starting point.
            _game.RestartFromBackup();
            Assert.Equal(before, _game.State);
        }
    }

    [Fact]
    public void OldClearsCountAsWithoutContinues()
    {
        // DataVersion is left unset here, which marks the data as old. The restart raises it to 1
        // and adds Continue to the seals of the Well, while the record without seals keeps null.
        _game.Model.ResetSyncResult(new() { DungeonRecords = [new(Well, 2, true, 0, 0, 0, 2, 5, SealType.Potion), new(Puzzle, 0, true, 0, 0, 0, 1, 5, null)] });
        _game.Restart();

        Assert.Equal((SealType.Potion | SealType.Continue, 1), (WellRecord.Sealed, _game.Model.Repository.DataVersion));
        Assert.Null(_game.Model.Repository.DungeonRecords.GetItem(new(Puzzle))!.Sealed);
    }

    [Fact]
    public void ItemsOfALostRunComeHomeUncursed()
    {
        // Without a stored interruption there is nothing to rescue, and the method says so instead
        // of throwing.
        Assert.False(Dungeons.RescueItemsFromDungeonInterruptionData());
        Dungeons.DungeonInterruptionStorage.Save(new()
        {
            PlayerInterruptionData = new()
            {
                Items = [Carried(7, isCursed: false), Carried(8, isCursed: true)],
                EquipmentItemIds = [7, 8, 9],
            },
        });

        Assert.True(Dungeons.RescueItemsFromDungeonInterruptionData());
        // Items 7 and 8 get the new ids 1 and 2. Of the equipped ids 7, 8 and 9, just 7 is
        // equipped at home, now as 1; 9 names nothing that was carried.
        Assert.Equal([1, 2], _game.Model.ItemModel.BaggageItems.Items.Select(item => item.Id));
        Assert.Equal(1, Assert.Single(_game.Model.ItemModel.EquippedItems).Id);

        static ItemInterruptionData Carried(int id, bool isCursed) => new() { Item = new(id, Sword, 0, null, isCursed) };
    }

    /// <summary>
    /// The fixed 20 gold, floor 7 and hero 2 are the numbers that the assertions above expect.
    /// Floor 7 also lies below the checkpoint of the Well, so a test that needs it sets its own
    /// floor.
    /// </summary>
    private static AdventureResult Result(int dungeon) =>
        new() { DungeonMasterId = dungeon, CharacterMasterId = 2, Gold = 20, CompletedFloorNumber = 7, ResultContent = "", Date = DateTimeOffset.UtcNow };
}
