using Pelvane.Gloamvale;

namespace Benchmarks.Dungeon;

/// <summary>What the careful bot does in the village.</summary>
internal sealed class Shopper(Pelvane.Gloamvale.GameModel game)
{
    /// <summary>What it wants to carry, the most needed first.</summary>
    private static readonly (Func<ItemMaster, bool> IsRight, int Count)[] Wishes =
    [
        (item => item.Type == ItemCategoryType.Weapon, 1),
        (item => item.Type == ItemCategoryType.Shield, 1),
        (item => item.SkillId == SkillType.Bread, 2),
        (item => item.SkillId == SkillType.CureHp, 3),
        (item => item.Type == ItemCategoryType.Accessory, 1),
        (item => item.SkillId == SkillType.Revive, 1),
        (item => item.SkillId is SkillType.UpgradeEquippedWeapon or SkillType.UpgradeEquippedSheild, 2),
    ];

    private ItemModel Items => game.ItemModel;

    /// <summary>Sells what it has no use for, buys what it lacks or can better, and packs the bag if the dungeon allows one.</summary>
    public void Prepare(int heroId, DungeonMaster dungeon) => game.SaveOnce(() =>
    {
        foreach (var gift in game.HomeModel.OneTimeGifts.ToArray())
        {
            game.HomeModel.OpenOneTimeGift(gift.Id);
        }

        SellSurplus();
        if (dungeon.CanBringItem)
        {
            foreach (var (isRight, count) in Wishes)
            {
                Buy(isRight, count);
            }

            SellSurplus();
        }

        Item[] kept = [.. Choose()];
        Items.ResetEquipmentItemIds([]);
        Items.ResetStorehouseItem(dungeon.CanBringItem ? [] : kept);
        Items.ResetBaggageItem(dungeon.CanBringItem ? kept.Take(game.CharacterModel.GetBaggageCapacity(heroId)) : []);
    });

    private static int Rate(ItemMaster item, int value) => item.GetOffense(value) ?? item.GetDefense(value) ?? item.BaseSellingPrice;

    private IEnumerable<Item> Owned(Func<ItemMaster, bool> isRight) => Items.BaggageItems.Items.Concat(Items.StorehouseItems.Items)
        .Where(item => isRight(item.ItemMaster!))
        .OrderByDescending(item => Rate(item.ItemMaster!, item.Value));

    private IEnumerable<Item> Choose() => Wishes.SelectMany(wish => Owned(wish.IsRight).Take(wish.Count));

    private void SellSurplus() => Items.SellItem([.. Owned(item => !item.IsDisableSale).Select(item => item.Id).Except(Choose().Select(item => item.Id))]);

    private void Buy(Func<ItemMaster, bool> isRight, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var worst = Owned(isRight).ElementAtOrDefault(count - 1) is { } item ? Rate(item.ItemMaster!, item.Value) : 0;
            var best = game.ShopModel.SellingItems.OfType<ShopMasterGold>()
                .Where(row => isRight(row.Item.ItemMaster!) && row.SellingPrice <= Items.Gold.Item)
                .MaxBy(row => Rate(row.Item.ItemMaster!, row.Item.Value));
            if (best is not null && Rate(best.Item.ItemMaster!, best.Item.Value) > worst)
            {
                game.ShopModel.BuyItem(best);
            }
        }
    }
}
