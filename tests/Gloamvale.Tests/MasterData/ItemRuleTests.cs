using GeneratedCommon;
using Pelvane.Gloamvale;
using PvCommon.Tests.Base.Randoms;

namespace Gloamvale.Tests.MasterData;

public class ItemRuleTests
{
    [Theory]
    [InlineData(ItemCategoryType.Weapon, 0, "N", 100)]
    [InlineData(ItemCategoryType.Weapon, 3, "N +3", 190)]
    [InlineData(ItemCategoryType.Shield, -4, "N -4", 0)]
    [InlineData(ItemCategoryType.Arrow, 12, "N(12)", 460)]
    [InlineData(ItemCategoryType.Wand, 5, "N[5]", 250)]
    [InlineData(ItemCategoryType.Gold, 1200, "1,200G", 1200)]
    [InlineData(ItemCategoryType.Medal, 3, "N(x3)", 100)]
    [InlineData(ItemCategoryType.Potion, 3, "N", 100)]
    public void TheValueShowsInTheNameAndThePrice(ItemCategoryType type, int value, string name, int price)
    {
        var master = new ItemMaster { Type = type, Name = "N", BaseSellingPrice = 100, CorrectionSellingPrice = 30 };

        Assert.Equal(name, master.GetDisplayName(value));
        Assert.Equal($"<color=red>{name}</color>", master.GetDisplayNameWithColor(value, "red"));
        Assert.Equal(price, master.GetSellingPrice(value));
    }

    [Theory]
    [InlineData(ItemCategoryType.Arrow, 5u, 10)]
    [InlineData(ItemCategoryType.Arrow, 6u, 5)]
    [InlineData(ItemCategoryType.Weapon, 2u, -2)]
    [InlineData(ItemCategoryType.Weapon, 3u, -1)]
    [InlineData(ItemCategoryType.Weapon, 84u, 0)]
    [InlineData(ItemCategoryType.Shield, 99u, 2)]
    public void ANewItemTakesOneDrawForItsValue(ItemCategoryType type, uint draw, int value)
    {
        var random = new ScriptedRandom(draw);

        Assert.Equal(value, new ItemMaster { Type = type, MinUsageCount = 5, MaxUsageCount = 10 }.CalcItemValue(random));
        Assert.Equal(0, random.Left);
        Assert.Equal(0, new ItemMaster { Type = ItemCategoryType.Potion }.CalcItemValue(random));
    }

    [Theory]
    [InlineData(new[] { 0, 0, 5 }, 2)]
    [InlineData(new[] { 0, 0 }, 0)]
    [InlineData(new int[0], 0)]
    public void WhatWeighsNothingIsNeverChosen(int[] weights, int index) =>
        Assert.Equal(index, GameUtils.ChooseWithProbability(weights, new ScriptedRandom(7)));

    [Fact]
    public void EquipmentComesFirstAndTheRestByGroupOrderAndName()
    {
        ItemMaster[] kinds =
        [
            new() { Id = 1, Type = ItemCategoryType.Weapon, Name = "Sword", OrderInternal = 1 },
            new() { Id = 2, Type = ItemCategoryType.Shield, Name = "Shield" },
            new() { Id = 3, Type = ItemCategoryType.Potion, Name = "B", OrderInternal = 5 },
            new() { Id = 4, Type = ItemCategoryType.Potion, Name = "A", OrderInternal = 5 },
            new() { Id = 5, Type = ItemCategoryType.Potion, Name = "C" },
            new() { Id = 6, Type = ItemCategoryType.Headgear, Name = "Hat", OrderInternal = 2 },
        ];
        var masters = new CacheMasterRepository([kinds]);
        var owned = kinds.Select(kind => new Item { Id = 10 + kind.Id, ItemMasterId = kind.Id }).With(masters);
        var rewards = kinds.Select(kind => new ItemLotteryItem(kind.Id, 1)).With(masters);

        Assert.Equal([2, 1, 6, 4, 3, 5], owned.Order(new ItemComparer([12])).Select(item => item.ItemMasterId));
        Assert.Equal([1, 6, 2, 4, 3, 5], owned.Order(new ItemComparer(null)).Select(item => item.ItemMasterId));
        Assert.Equal([6, 1, 2, 5, 4, 3], rewards.Order(new ItemLotteryItemComparer()).Select(item => item.ItemMasterId));
    }

    [Fact]
    public void ACorrectedWeaponNeverAttacksWithLessThanNothing()
    {
        var masters = new CacheMasterRepository([new[] { new ItemMaster { Id = 1, Type = ItemCategoryType.Weapon, Strength = 3 } }]);

        var weapon = new Item(1, 1, -5, null, false).With(masters);

        Assert.Equal((0, null), (weapon.Offense, weapon.Defense));
        Assert.Contains("99", Assert.Throws<InvalidOperationException>(() => new Item(1, 99, 0, null, false).With(masters).Offense).Message);
    }
}
