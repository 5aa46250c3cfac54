using System.Reflection;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Progress;

/// <summary>Nothing in the tables is out of a player's reach.</summary>
public sealed class ReachabilityTests : IDisposable
{
    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory("world").FullName);
    private readonly RunHost _host;

    public ReachabilityTests() => _host = new RunHost(_files);

    private GameModel Game => _host.Game;

    private MasterRepository Masters => Game.Masters;

    [Fact]
    public void ANewGameLeadsToEverything()
    {
        var player = new Completionist(Game);

        player.PlayUntilNothingIsNew();

        var gallery = Game.GalleryModel;
        Assert.All(Masters.Characters.Select(hero => hero.Id), id => Assert.True(Game.CharacterModel.IsUnlocked(id)));
        Assert.All(Masters.Dungeons.Select(dungeon => dungeon.Id), id => Assert.NotEqual(0, Game.DungeonModel.GetAchievedCount(id)));
        Assert.All(Masters.Expeditions.Select(expedition => expedition.Id), id => Assert.True(Game.ExpeditionModel.IsUnlocked(id)));
        Assert.Empty(Masters.Items.Where(item => item.Type == ItemCategoryType.Headgear).Except(Game.ItemModel.GetHeadgearItemsForAllCharacters()).Select(hat => hat.Id));
        Assert.Empty(Masters.Shops.Except(player.Bought).Select(row => row.Id));
        Assert.Empty(Masters.Gallerys.Select(page => page.Id).Except(gallery.GalleryAchievements.Items.Select(entry => entry.GalleryMasterId)));
        Assert.Equal(gallery.GetGalleryTotalCount(), gallery.GetGalleryCurrentCount());
        Assert.Equal(gallery.GetCanTameCount(), gallery.GetTamedCount());
        Assert.Empty(Masters.Gifts.Except(player.Gifts).Select(gift => gift.Id));
    }

    [Fact]
    public void TheLaddersEndWhereGalleryAndRanchAreFull()
    {
        Assert.Equal(Game.GalleryModel.GetGalleryTotalCount(), Masters.GallerySettingMaster.GalleryRewards!.Max(step => step.Count));
        Assert.Equal(Game.GalleryModel.GetCanTameCount(), Masters.GallerySettingMaster.RanchRewards!.Max(step => step.Count));
    }

    /// <summary>The code names a help by a constant whose name ends in "HelpId" or "Help", or by one of <see cref="HelpIdGetter"/>.</summary>
    [Fact]
    public void EveryHelpThatTheCodeNamesHasSomethingToSay()
    {
        var constants = (
            from type in typeof(HelpIdGetter).Assembly.GetTypes()
            from field in type.GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static)
            where field.IsLiteral && field.FieldType == typeof(int)
            where type == typeof(HelpIdGetter) ? field.IsPublic : field.Name.EndsWith("HelpId") || field.Name.EndsWith("Help")
            select (int)field.GetRawConstantValue()!).ToArray();

        Assert.Superset(new HashSet<int> { HelpIdGetter.GameOver, 2000, 2001, 2101 }, constants.ToHashSet());
        Assert.Empty(constants.Except(Masters.Helps.Where(help => (help.DramaMasterId ?? help.TipsMasterId) is not null).Select(help => help.Id)));
    }

    public void Dispose()
    {
        _host.Dispose();
        _files.Delete();
    }
}
