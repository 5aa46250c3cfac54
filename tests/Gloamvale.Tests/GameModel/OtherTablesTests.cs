/*
 * Checks that a save survives tables which lack some of its items, heroes and dungeons. The test
 * fills a game under full tables, restarts it under shortened ones, goes on playing, and restarts
 * under full tables to find the hidden entries again. Its second case also deletes the save and
 * restores it from a backup while the tables are short. Restart chooses the tables and Finish adds
 * the results of runs.
 */
using GeneratedCommon;
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Game;

/// <summary>An older version of the game, or a later one that has dropped something, opens a save that names what its tables lack.</summary>
public sealed class OtherTablesTests : IDisposable
{
    private const int Bread = 400;
    private const int Harp = 999;

    private readonly TestGame _game = new(
        new GameSettingMaster[]
        {
            new GameSettingMasterDungeon { Id = 0, ScoreRankingMaxCount = 9, HistoryMaxCount = 9 },
            new GameSettingMasterStorehouse { Id = 2, DefaultStorehouseCapacity = 10 },
            new GameSettingMasterGallerySetting { Id = 8 },
        });

    private ItemModel Items => _game.Model.ItemModel;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatIsUnknownWaitsUnharmedUntilItIsKnownAgain(bool isRestoredFromBackup)
    {
        Restart(isEverythingKnown: true);
        Items.ResetStorehouseItem([new(1, Bread, 0, null, false), new(9, Harp, 3, null, false)]);
        Items.ResetBaggageItem([new(2, Harp, 0, null, true), new(3, Bread, 0, null, false)]);
        _game.Model.ExpeditionModel.StartExpedition(1, new(2, ExpeditionCharacterType.Player));
        Finish(dungeon: 1, hero: 1);
        Finish(dungeon: 2, hero: 1);
        Finish(dungeon: 1, hero: 2);
        var backup = _game.Model.BackupModel.GetBackup();

        Restart(isEverythingKnown: false);
        if (isRestoredFromBackup)
        {
            _game.Model.DeleteSyncResult();
            _game.Model.BackupModel.ResetFromBackup(backup);
        }

        // Hero 2 made the last run and is on the expedition, but the short tables hold hero 1
        // alone, so the selection falls back to 1 and the expedition is hidden. Of three results,
        // the one of dungeon 1 with hero 1 is left.
        Assert.Equal((1, null), (_game.Model.CharacterModel.LatestSelectedCharacterId, _game.Model.ExpeditionModel.CurrentExpedition.Item));
        Assert.Single(_game.Model.DungeonModel.RankingStorage.GetHistory());
        Finish(dungeon: 1, hero: 1);
        Items.Sort(ItemStorageType.Storehouse);
        Assert.True(Items.MoveToStorehouse([3]));
        Items.AddStorehouseItems([new(Bread, 0)]);
        // The new bread gets id 10 and not 4, because the hidden harp still holds 9. A reused id
        // would clash once the harp is known again.
        Assert.Equal([1, 3, 10], Items.StorehouseItems.Items.Select(item => item.Id).Order());

        Restart(isEverythingKnown: true);
        Assert.Equal([1, 3, 9, 10], Items.StorehouseItems.Items.Select(item => item.Id).Order());
        Assert.Equal((2, true), (Items.BaggageItems.Items.Single().Id, Items.BaggageItems.Items.Single().IsCursed));
        Assert.Equal(2, _game.Model.ExpeditionModel.CurrentExpedition.Item?.Character.CharacterMasterId);
        Assert.Equal(4, _game.Model.DungeonModel.RankingStorage.GetHistory().Count());
    }

    private void Finish(int dungeon, int hero)
    {
        // The count of visible results serves as the seconds. Under short tables it is 1, so the
        // fourth run has the same date as the hidden run in dungeon 2, and both must still be
        // kept.
        var date = new DateTimeOffset(2026, 1, 1, 0, 0, _game.Model.DungeonModel.RankingStorage.GetHistory().Count(), TimeSpan.Zero);
        var result = new AdventureResult { DungeonMasterId = dungeon, CharacterMasterId = hero, ResultContent = "", Date = date };
        _game.Model.DungeonModel.AddAdventureResult(DungeonResultType.GameOver, result.With(_game.Model.Masters));
    }

    private void Restart(bool isEverythingKnown)
    {
        // The range keeps the first entry of a table or both, so Harp, Poppy and Tower are what
        // goes missing. The expedition stays known either way.
        var count = isEverythingKnown ? 2 : 1;
        _game.Restart(
            new ItemMaster[] { new() { Id = Bread, Name = "Bread" }, new() { Id = Harp, Name = "Harp" } }[..count],
            new CharacterMaster[] { new() { Id = 1, Name = "Wren", ItemMaxCount = 9 }, new() { Id = 2, Name = "Poppy" } }[..count],
            new DungeonMaster[] { new() { Id = 1, DungeonName = "Well" }, new() { Id = 2, DungeonName = "Tower" } }[..count],
            new ExpeditionMaster[] { new() { Id = 1, Name = "Woods", Rewards = [new(Bread, 1)] } });
    }
}
