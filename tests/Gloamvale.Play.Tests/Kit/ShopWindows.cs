/*
 * Pairs the name of each shop, expedition or ranch window with a delegate that builds its dialog.
 * Create picks the hero, the gold goods and the journey once, and the delegates share them. Some
 * delegates first change the game's model or its master data, and do so right before the dialog is
 * made, so that the dialog is built from the changed state. Such changes stay in the game that was
 * passed in.
 */
using GeneratedCommon;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>The windows of the shops, the expeditions and the ranch.</summary>
internal static class ShopWindows
{
    public static KitWindow[] Create(KitGame game)
    {
        var (dialogs, masters) = (game.Dialogs, game.Model.Masters);
        var hero = masters.Characters.First().Id;
        var goods = masters.Shops.OfType<ShopMasterGold>().ToArray();
        // The expedition with the longest description puts the most text into the detail window.
        var journey = masters.Expeditions.MaxBy(static expedition => expedition.Description.Length)!;
        return
        [
            new("Shop", () =>
            {
                // All but the first goods are new.
                game.Model.Change(SyncDifference.Reset(nameof(SyncRepository.ShopLineupIds), [new Id(goods[0].Id)]));
                // The lineup was replaced just above, because the dialog is to be created from the
                // changed model.
                return dialogs.CreateShop(hero);
            }),
            new("Shop with long names", () =>
            {
                // No more than can be seen without scrolling.
                var longest = goods.OrderByDescending(static entry => entry.Item.ItemMaster!.Name.Length).Take(7).ToArray();
                // Seven entries lose their condition, and the rest ask for a count of int.MaxValue
                // in dungeon 1, which is out of reach in practice. This writes to the goods that
                // the other delegates have captured too.
                Array.ForEach(goods, entry => entry.UnlockCondition = longest.Contains(entry) ? null : new() { DungeonMasterId = 1, Count = int.MaxValue });
                return dialogs.CreateShop(hero);
            }),
            new("Goods", () => dialogs.CreateShopPurchase(goods.Where(static entry => entry.Offense is null && entry.Defense is null).MaxBy(static entry => entry.SellingPrice)!.Id, hero)),
            new("Sword on sale", () => dialogs.CreateShopPurchase(goods.Last(static entry => entry.Offense is not null).Id, hero)),
            new("Medal shop", () => dialogs.CreateMedalShop(hero)),
            new("Hat on sale", () => dialogs.CreateShopPurchase(masters.Shops.OfType<ShopMasterMedal>().First().Id, hero)),
            new("Ticket shop", () => dialogs.CreateTicketShop()),
            new("Purchase", () => dialogs.CreatePurchase(
                masters.ExpeditionSettingMaster.ExpeditionTicketMasters![0].ProductMaster!, TermDefinition.PurchaseDialog.ConfirmPurchaseExpandMessageFormat, "")),
            new("Medals", () => dialogs.CreateMedalDetail()),
            new("Expeditions", () => dialogs.CreateExpeditionSelection()),
            new("Journey", () => dialogs.CreateExpeditionDetail(journey.Id)),
            new("Under way", () => dialogs.CreateExpeditionProgress(
                new CurrentExpedition(new ExpeditionCharacter(hero, ExpeditionCharacterType.Npc2), journey.Id, DateTimeOffset.UtcNow).With(masters))),
            new("Favourites", () =>
            {
                // Without these achievements first, the window would be created from a gallery
                // that lacks them.
                game.Model.GalleryModel.AddGalleryAchievements(game.Deeds.GetGalleryAchievements());
                return dialogs.CreateFavoriteMonsters();
            }),
        ];
    }
}
