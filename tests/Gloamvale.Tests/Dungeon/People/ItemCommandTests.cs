using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using PvCommon.Randoms;

namespace Gloamvale.Tests.Dungeon.People;

/// <summary>What the window of an item offers.</summary>
public sealed class ItemCommandTests
{
    private readonly Cast _cast = new();

    [Theory]
    [InlineData(ItemCategoryType.Potion, null, true, false)]
    [InlineData(ItemCategoryType.Potion, ItemCategoryType.Food, true, true)]
    [InlineData(ItemCategoryType.Potion, ItemCategoryType.Crystal, true, false)]
    [InlineData(ItemCategoryType.Crystal, ItemCategoryType.Crystal, true, true)]
    [InlineData(ItemCategoryType.Crystal, ItemCategoryType.Crystal, false, false)]
    public void CrystalsChangePlacesWithCrystalsOnly(ItemCategoryType type, ItemCategoryType? underfoot, bool isCarried, bool expected)
    {
        var player = _cast.CreatePlayer();
        var item = Cast.CreateItem(type);
        if (isCarried)
        {
            player.AddItem(item);
        }

        var model = new DungeonItemOperationDialogModel(
            player, item, isPutting: !isCarried, () => underfoot is { } other ? new FieldItemContentModel(Cast.CreateItem(other), player.Loc) : null);
        Assert.Equal(expected, model.CanExchangeItem);
    }

    [Fact]
    public void AnUnknownSwordComparesWithoutItsHiddenValue()
    {
        var player = _cast.CreatePlayer();
        var (worn, found) = (Cast.CreateItem(ItemCategoryType.Weapon, value: 1, strength: 4), Cast.CreateItem(ItemCategoryType.Weapon, value: -9, strength: 7));
        player.InitItems([worn, found]);
        player.EquipWeapon(worn);
        Assert.Equal("攻撃  5  →  <color=#FF0040>0</color>", Compare(found));

        found.SetUnidentified(ItemIdentificationState.Unidentified, new AliasMaker([], new AliasMaster { Aliases = [] }, new XorshiftRandom(1)));
        Assert.Equal("攻撃  5  →  <color=#00E6FF>7±?</color>", Compare(found));

        string Compare(DungeonItem item) => new DungeonItemOperationDialogModel(player, item, false, static () => null).ComparisonText;
    }
}
