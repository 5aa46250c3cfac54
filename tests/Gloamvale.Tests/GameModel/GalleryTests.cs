using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Game;

public sealed class GalleryTests : IDisposable
{
    private readonly TestGame _game = new(
        Enumerable.Range(1, 9).Select(id => new EnemyMaster { Id = id, Name = $"{id}", IsBoss = id == 9 }).ToArray(),
        Enumerable.Range(1, 9).Select(id => new GalleryMasterEnemy { Id = id, EnemyMasterIds = id == 1 ? [1, 100] : [id] }).ToArray<GalleryMaster>(),
        new GameSettingMaster[]
        {
            new GameSettingMasterDungeon { Id = 0 },
            new GameSettingMasterGallerySetting { Id = 8, FavoriteMaxCount = 3, GalleryRewards = [new(3, 1), new(4, 2)], RanchRewards = [new(1, 3)] },
        });

    private GalleryModel Gallery => _game.Model.GalleryModel;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void VariantsOfAMonsterShareTheirEntryFromTheFirstRunOn()
    {
        Gallery.AddGalleryAchievements([Meet(1, killed: 3, isTamed: false), Meet(100, killed: 1, isTamed: true)]);
        Gallery.AddGalleryAchievements([Meet(1, killed: 2, isTamed: false)]);

        _game.Restart();
        var entry = Assert.IsType<GalleryAchievementEnemy>(Assert.Single(Gallery.GalleryAchievements.Items));
        Assert.Equal((6, true), (entry.KilledCount, entry.IsTamed));
        Assert.True(Gallery.IsTamedEnemy(100));
    }

    [Fact]
    public void TheFirstTamedMonstersBecomeFavourites()
    {
        Gallery.AddGalleryAchievements([Meet(5, 0, isTamed: true)]);
        Gallery.AddGalleryAchievements([Meet(6, 0, isTamed: false), Meet(4, 0, isTamed: true), Meet(3, 0, isTamed: true), Meet(2, 0, isTamed: true)]);
        Assert.Equal([5, 4, 3], Gallery.FavoriteMonsters);

        // The ranch is full of friends by now, so the player chooses.
        Gallery.UpdateFavoriteMonsters([2]);
        Gallery.AddGalleryAchievements([Meet(7, 0, isTamed: true)]);
        Assert.Equal([2], Gallery.FavoriteMonsters);
    }

    [Fact]
    public void RewardsAreDueOnceTheirCountIsReached()
    {
        Gallery.AddGalleryAchievements([Meet(2, 1, isTamed: false), Meet(3, 1, isTamed: false), Meet(9, 1, isTamed: true)]);
        Assert.Equal([1], Gallery.GetGalleryRewards().Select(reward => reward.GiftMasterId));

        Gallery.AddGalleryAchievements([Meet(4, 1, isTamed: true)]);
        Assert.Equal([1, 2, 3], Gallery.GetGalleryRewards().Select(reward => reward.GiftMasterId));
    }

    [Fact]
    public void WhatThisRunHasFoundCountsInItsCollectionOnly()
    {
        Gallery.AddGalleryAchievements([Meet(2, killed: 3, isTamed: true)]);
        var run = new DungeonAchievementRecorder(Gallery);
        run.IncreaseKilledCount(2);
        run.IncreaseKilledCount(100);

        var dialogs = new DialogModelFactory(_game.Model);
        for (var opening = 0; opening < 2; opening++)
        {
            var collection = dialogs.CreateGallerySelection(GalleryMasterType.Enemy, run);
            Assert.Equal((2, 9), (collection.Count.Top, collection.Count.Bottom));
            var monster = (EnemyGallerySelectionContentModel)collection.ContentModels[1];
            Assert.Equal((4, true), (monster.EnemyAchievement.KilledCount, monster.IsTamed));
        }

        Assert.Equal(1, dialogs.CreateGallerySelection(GalleryMasterType.Enemy, null).Count.Top);
    }

    /// <summary>The ranch opens monsters that were tamed but never beaten: the player gets away from them, and may not come back.</summary>
    [Theory]
    [InlineData(2, 1, new[] { 4, 7, 4 })]
    [InlineData(4, -1, new[] { 7, 4 })]
    [InlineData(0, -1, new[] { 7, 4 })]
    public void PagingGoesAroundTheMonstersThatThePlayerHasBeaten(int start, int step, int[] expected)
    {
        Gallery.AddGalleryAchievements([Meet(5, killed: 1, isTamed: false), Meet(8, killed: 1, isTamed: false), Meet(3, killed: 0, isTamed: true)]);
        var cells = new DialogModelFactory(_game.Model).CreateGallerySelection(GalleryMasterType.Enemy, null)
            .ContentModels.Cast<EnemyGallerySelectionContentModel>().ToArray();
        var pager = new EnemyGalleryDetailDialogModel(start, cells);
        Assert.Equal(cells[start], pager.Content);
        foreach (var index in expected)
        {
            pager.AddIndex(step);
            Assert.Equal(cells[index], pager.Content);
        }
    }

    private GalleryAchievementEnemy Meet(int enemyId, int killed, bool isTamed) => Gallery.CreateGalleryAchievementEnemy(enemyId, killed, 0, isTamed)!;
}
