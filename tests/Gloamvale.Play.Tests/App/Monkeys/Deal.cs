/*
 * Works out which changes at home a window, a gift, a purchase or a finished run may cause. The
 * overloads of Of turn their source into a signed sum of possessions, with gains above zero and
 * costs below. A window can offer several deals, of which the caller picks the one that matches
 * what it saw. The caller also keeps the names in Once, since a deal doesn't know whether it has
 * been made.
 */
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Home;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>A change that the player may expect of his possessions at home. It is worked out here, and not by the game's own rules.</summary>
/// <param name="Change">What he gets and gives.</param>
/// <param name="Once">The name of a deal that is made only once in a life.</param>
internal sealed record Deal(Possessions Change, string? Once = null)
{
    /// <summary>What a window offers.</summary>
    public static IEnumerable<Deal> Of(object window, GameModel game) => window switch
    {
        ShopPurchaseDialogModel { Master: ShopMasterGold goods } => [new(Possessions.Of([goods.Item]).Add(Possessions.Gold, -goods.SellingPrice))],
        PurchaseDialogModel { ProductMaster: var product } => [Of(product, game.Masters)],
        HomeItemSellingDialogModel sale =>
            [new(new Possessions().Add(Possessions.Gold, sale.TotalPrice).Minus(Possessions.Of(sale.ContentModels.Select(static row => row.Item))))],
        OneTimeGiftItemDialogModel gift => game.Masters.Gifts.Where(master => master.Name == gift.Name).Select(master => Of(master, game)),
        MedalDetailDialogModel => [new(new Possessions().Add(Possessions.Medals, 1))],
        DungeonShopDialogModel shop => shop.ContentModels.SelectMany(static row => row.Item.Prices).OfType<DungeonShopPriceMedal>()
            .Select(static price => new Deal(new Possessions().Add(Possessions.Medals, -price.PriceMedal))),
        _ => [],
    };

    /// <summary>
    /// The daily gift is named after the local date, so it is open again the next day. Other gifts
    /// are named by their id and come once.
    /// </summary>
    public static Deal Of(GiftMaster gift, GameModel game) => new(
        Possessions.Of(gift.Items),
        gift == game.Masters.GiftSettingMaster.DailyGiftMaster ? $"the gift of {game.TimeService.Now.LocalDateTime:d}" : $"gift {gift.Id}");

    /// <summary>What comes home from a run.</summary>
    public static Deal Of(DungeonResultData result, MasterRepository masters)
    {
        var (hero, dungeon) = (result.PlayerInterruptionData, masters.GetDungeon(result.DungeonId)!);
        // Only these two results let the hero keep everything, gold included.
        var keepsAll = result.ResultType is DungeonResultType.GameClear or DungeonResultType.EscapeWithAllItems;
        // The order of the cases matters. Crystals never come home. A boss rush that isn't cleared
        // returns only what was brought along: with a counter of 40 at the start, item 39 comes
        // back and item 40 doesn't. Feed survives both partial escapes, even though it isn't worn,
        // while other items must be equipped and of the kind allowed. What no case names follows
        // keepsAll.
        var items = hero.Items.Select(static item => item.Item).Where(item => (item.ItemMaster!.Type, result.ResultType) switch
        {
            (ItemCategoryType.Crystal, _) => false,
            (_, not DungeonResultType.GameClear) when dungeon.IsBossRush => item.Id < result.InitialItemIdCounter,
            (ItemCategoryType.Feed, DungeonResultType.EscapeWithOnlyEquipments or DungeonResultType.EscapeWithOnlyWeaponAndShield) => true,
            (_, DungeonResultType.EscapeWithOnlyEquipments) => hero.IsEquipItem(item),
            (ItemCategoryType.Weapon or ItemCategoryType.Shield, DungeonResultType.EscapeWithOnlyWeaponAndShield) => hero.IsEquipItem(item),
            _ => keepsAll,
        });
        // A puzzle dungeon gives no gold, even when cleared. The exact date names the run, so its
        // loot can come home only once.
        return new(Possessions.Of(items).Add(Possessions.Gold, keepsAll && !dungeon.IsPuzzle ? hero.Gold : 0), $"the run of {result.Date:O}");
    }

    /// <summary>
    /// A price is in gold or in medals. The cast that fails gives null and so 0: a price of 300
    /// gold takes 300 gold and no medals. Goods, tickets and shelves are likewise empty or 0 where
    /// the product has none.
    /// </summary>
    private static Deal Of(ProductMaster product, MasterRepository masters) => new(
        Possessions.Of(product.ShopMaster?.GetRewardItems() ?? [])
            .Add(Possessions.Gold, -(product.Price as PriceGold)?.Value ?? 0)
            .Add(Possessions.Medals, -(product.Price as PriceMedal)?.Value ?? 0)
            .Add(Possessions.Tickets, product.ExpeditionTicketMaster?.Value ?? 0)
            .Add(Possessions.Shelves, product.GameSettingMasterStorehouse is null ? 0 : masters.StorehouseSettingMaster.ExtendStorehouseCapacity));
}
