using InGame;
using Pelvane.Gloamvale;
using PvCommon.Tests.Base.Randoms;

namespace Gloamvale.Tests.Dungeon.People;

public sealed class BaggageTests
{
    private readonly Cast _cast = new();
    private readonly Player _player;

    public BaggageTests() => _player = _cast.CreatePlayer();

    private string Bag => string.Join(", ", _player.Items.Select(item => item.TrueName));

    [Fact]
    public void ArrowsJoinTheFirstBundleThatHasRoomForAll()
    {
        _player.InitItems([Arrows(80), Arrows(50), Item(ItemCategoryType.Food), Item(ItemCategoryType.Food)]);
        Assert.True(_player.AddItem(Arrows(30)));
        Assert.False(_player.CanAddItem(Arrows(30)));
        Assert.False(_player.AddItem(Item(ItemCategoryType.Potion)));
        Assert.Equal("Arrow 3(80), Arrow 3(80), Food 4, Food 4", Bag);

        Assert.True(_player.AddItem(Item(ItemCategoryType.Gold, value: 70)));
        Assert.True(_player.AddItem(Item(ItemCategoryType.Crystal)));
        Assert.False(_player.AddItem(Item(ItemCategoryType.Crystal)));
        Assert.Equal((70, 4, 1), (_player.Gold.Value, _player.Items.Count, _player.Crystals.Count));
    }

    [Fact]
    public void SortingFillsBundlesAndPutsWhatIsWornFirst()
    {
        var (shield, quiver) = (Item(ItemCategoryType.Shield), Arrows(60));
        _player.InitItems([Arrows(70), quiver, Arrows(30), Item(ItemCategoryType.Weapon), shield]);
        _player.EquipShield(shield);
        _player.EquipArrow(quiver);
        var counts = new List<int>();
        using var subscription = _player.ObserveArrowCountChanged.Subscribe(counts.Add);

        _player.SortItems();
        Assert.Equal("Shield 2, Arrow 3(99), Weapon 1, Arrow 3(61)", Bag);
        Assert.Equal([99], counts);

        _player.TakeEquipArrowOne();
        Assert.Equal(98, _player.EquippedArrow!.Value);
        quiver.Value = 1;
        Assert.Same(quiver, _player.TakeEquipArrowOne());
        Assert.Equal([99, 98, 1, 0], counts);
    }

    [Fact]
    public void ACursedSwordStaysInTheHand()
    {
        var (cursed, other) = (Item(ItemCategoryType.Weapon), Item(ItemCategoryType.Weapon));
        cursed.SetCurse();
        _player.InitItems([cursed, other]);

        Assert.Equal(EquipResult.Equipped, _player.EquipWeapon(other));
        Assert.Equal(EquipResult.EquippedCursed, _player.EquipWeapon(cursed));
        Assert.Equal(EquipResult.CannotRemoveForCursed, _player.EquipWeapon(other));
        Assert.Equal(EquipResult.CannotRemoveForCursed, _player.EquipWeapon(cursed));
        Assert.Null(_player.ChooseCurseTargetEquipmentOrNull(new ScriptedRandom()));
        Assert.Equal(SealType.All & ~SealType.Weapon, _player.Sealing);

        _player.RemoveItem(cursed);
        Assert.Null(_player.EquippedWeapon);
        Assert.Equal(EquipResult.Equipped, _player.EquipWeapon(other));
        Assert.Equal(EquipResult.Removed, _player.EquipWeapon(other));
    }

    [Fact]
    public void AFallCostsWhatIsNotWornInAnOrderThatSortingDoesNotChange()
    {
        var sword = Item(ItemCategoryType.Weapon);
        _player.InitItems([Item(ItemCategoryType.Wand), sword, Item(ItemCategoryType.Food)]);
        _player.EquipWeapon(sword);
        _player.SortItems();
        _player.EquipHeadgear(new ItemMaster { Type = ItemCategoryType.Headgear, ImageId = 180 });

        Assert.False(_player.ExistsLosableItem());
        var draws = new ScriptedRandom(1, 1);
        Assert.Equal(["Food 4", "Wand 7[0]"], _player.Trip(3, draws).Select(item => item.TrueName));
        Assert.Equal((0, "Weapon 1"), (draws.Left, Bag));
    }

    [Fact]
    public void AbilitiesGuardEquipment()
    {
        var shield = Item(ItemCategoryType.Shield, 0, new Ability(AbilityType.NoEffectDowngradeSwordAndShield, 30));
        _player.InitItems([shield]);
        Assert.Equal(DowngradingEquipmentResultType.None, _player.DowngradeEquippedShield(1, -1, new ScriptedRandom()));

        _player.EquipShield(shield);
        Assert.Equal(DowngradingEquipmentResultType.Guarded, _player.DowngradeEquippedShield(1, -1, new ScriptedRandom(29)));
        Assert.Equal(DowngradingEquipmentResultType.Downgraded, _player.DowngradeEquippedShield(1, -1, new ScriptedRandom(30)));
        Assert.Equal(DowngradingEquipmentResultType.LowerLimit, _player.DowngradeEquippedShield(1, -1, new ScriptedRandom(30)));
    }

    private static DungeonItem Arrows(int count) => Item(ItemCategoryType.Arrow, count);

    private static DungeonItem Item(ItemCategoryType type, int value = 0, params Ability[] abilities) =>
        Cast.CreateItem(type, (int)type, value, 0, abilities);
}
