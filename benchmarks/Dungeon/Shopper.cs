using Pelvane.Gloamvale;

namespace Benchmarks.Dungeon;

/// <summary>What the careful bot does in the village.</summary>
internal sealed class Shopper(Pelvane.Gloamvale.GameModel game)
{
    /// <summary>How many of each kind it needs, and how many it would like. What outlasts a fall comes first.</summary>
    private static readonly (Func<ItemMaster, bool> IsRight, int Needed, int Wanted)[] Wishes =
    [
        (item => item.Type == ItemCategoryType.Weapon, 0, 1),
        (item => item.Type == ItemCategoryType.Shield, 0, 1),
        (item => item.SkillId == SkillType.UpgradeEquippedSheild, 0, 1),
        (item => item.SkillId == SkillType.UpgradeEquippedWeapon, 0, 1),
        (item => item.SkillId == SkillType.Bread, 1, 2),
        (item => item.SkillId == SkillType.CureHp, 2, 5),
        (item => item.Type == ItemCategoryType.Accessory, 0, 1),
        (item => item.SkillId == SkillType.Revive, 0, 1),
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
            Buy();
            SellSurplus();
        }

        Item[] kept = [.. Choose()];
        Items.ResetEquipmentItemIds([]);
        Items.ResetStorehouseItem(dungeon.CanBringItem ? [] : kept);
        Items.ResetBaggageItem(dungeon.CanBringItem ? kept.Take(game.CharacterModel.GetBaggageCapacity(heroId)) : []);
    });

    /// <summary>The most gold it would pay: as much for a point of attack or defence as a scroll that adds one costs.</summary>
    private static int GetWorth(ItemMaster item, int value) =>
        500 * (item.GetOffense(value) ?? item.GetDefense(value)) ?? 6 * item.BaseSellingPrice;

    private IEnumerable<Item> Owned(Func<ItemMaster, bool> isRight) => Items.BaggageItems.Items.Concat(Items.StorehouseItems.Items)
        .Where(item => isRight(item.ItemMaster!))
        .OrderByDescending(item => GetWorth(item.ItemMaster!, item.Value));

    private IEnumerable<Item> Choose() => Wishes.SelectMany(wish => Owned(wish.IsRight).Take(wish.Wanted));

    private void SellSurplus() => Items.SellItem([.. Owned(item => !item.IsDisableSale).Select(item => item.Id).Except(Choose().Select(item => item.Id))]);

    private IEnumerable<ShopMasterGold> GetOffers(Func<ItemMaster, bool> isRight) => game.ShopModel.SellingItems.OfType<ShopMasterGold>()
        .Where(row => isRight(row.Item.ItemMaster!) && row.SellingPrice <= Items.Gold.Item);

    private void Buy()
    {
        // What it needs may be plain, so that gold is left for what is worth its price.
        foreach (var (isRight, needed, _) in Wishes)
        {
            while (Owned(isRight).Count() < needed && GetOffers(isRight).MinBy(row => row.SellingPrice) is { } cheapest)
            {
                game.ShopModel.BuyItem(cheapest);
            }
        }

        foreach (var (isRight, _, wanted) in Wishes)
        {
            while (GetOffers(isRight).Where(row => GetGain(row) >= row.SellingPrice).MaxBy(GetGain) is { } best)
            {
                game.ShopModel.BuyItem(best);
            }

            int GetGain(ShopMasterGold row) => GetWorth(row.Item.ItemMaster!, row.Item.Value)
                - (Owned(isRight).ElementAtOrDefault(wanted - 1) is { } worst ? GetWorth(worst.ItemMaster!, worst.Value) : 0);
        }
    }
}
