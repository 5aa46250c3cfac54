using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Game;

public sealed class HelpTests : IDisposable
{
    private readonly TestGame _game = new(
        new ItemMaster[] { new() { Id = 5, Name = "Sword", Type = ItemCategoryType.Weapon } },
        new ItemGuideMaster[]
        {
            Guide(1, new ItemGuideConditionCategory(ItemCategoryType.Weapon)),
            Guide(2, new ItemGuideConditionMasterId([5])),
            Guide(3, new ItemGuideConditionCategory(ItemCategoryType.Weapon)),
            Guide(4, new ItemGuideConditionMasterId([5, 6])),
            Guide(5, new ItemGuideConditionCategory(ItemCategoryType.Shield)),
            Guide(6, new ItemGuideConditionMasterId(null)),
            Guide(7, null),
            new() { Id = 8, Condition = new ItemGuideConditionMasterId([5]) },
        });

    public void Dispose() => _game.Dispose();

    [Fact]
    public void HelpOnTheCategoryComesBeforeHelpOnTheItem() =>
        Assert.Equal([3, 1, 2, 4], _game.Model.ItemGuide.MatchAll(_game.Model.Masters.GetItem(5)!).Select(guide => guide.Id));

    [Fact]
    public void EachCharacterRemembersScenes()
    {
        _game.Model.ReadDramaModel.SetDramaAsRead(DramaCategory.Help, 3, 2);
        _game.Model.ReadDramaModel.SetDramaAsRead(DramaCategory.Help, 3, 2);
        _game.Restart();

        var model = _game.Model.ReadDramaModel;
        Assert.Equal(0x2000030a, Assert.Single(_game.Model.Repository.ReadDramas.Items).Id);
        Assert.Equal([true, true, false, false], new[] { IsRead(3, 2), IsRead(3, null), IsRead(3, 1), IsRead(4, null) });
        model.ClearReadDramas();
        Assert.True(model.IsUnread(DramaCategory.Help, 3, 2));

        bool IsRead(int drama, int? character) => model.IsRead(DramaCategory.Help, drama, character);
    }

    [Fact]
    public void TipsAreRememberedByTheirDungeon()
    {
        _game.Model.ReadTipsModel.SetTipsAsRead(0, 4);
        _game.Model.ReadTipsModel.SetTipsAsRead(1, 5);
        _game.Restart();

        Assert.True(_game.Model.ReadTipsModel.IsRead(1, 5));
        Assert.True(_game.Model.ReadTipsModel.IsUnread(0, 5));
        _game.Model.ReadTipsModel.ClearReadTips();
        Assert.True(_game.Model.ReadTipsModel.IsUnread(1, 5));
    }

    private static ItemGuideMaster Guide(int id, ItemGuideCondition? condition) => new() { Id = id, IsValid = true, Condition = condition };
}
