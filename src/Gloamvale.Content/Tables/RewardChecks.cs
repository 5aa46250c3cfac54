/*
 * Looks through the finished tables for rewards that the game would lose or turn into something
 * useless, and for locked characters and expeditions without a message. Run calls one method for
 * each area: gifts with the gallery, goods for sale or on floors, expeditions, and hats. They
 * share the two rules about items, IsHat and NeedBagItem, and change nothing but the list of
 * mistakes, so their order only decides the order of the messages.
 */
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Finds rewards that wouldn't arrive as what they are, and locks that don't say how they open.</summary>
internal sealed class RewardChecks(MasterRepository masters, IReadOnlyDictionary<object, Place> places, Mistakes mistakes)
{
    private const string HatSources = "give it in dungeon_rewards, as a gallery or ranch reward, in the medal shop, or as an expedition's once-only find";

    public void Run()
    {
        CheckGifts();
        CheckGoods();
        CheckExpeditions();
        CheckHats();
        foreach (var character in masters.Characters.Where(character => character.UnlockCondition is not null && string.IsNullOrEmpty(character.UnlockMessage)))
        {
            Add(character, "unlock_message", "say how this character is won");
        }
    }

    private static bool IsHat(ItemMaster item) => item.Type == ItemCategoryType.Headgear;

    private void CheckGifts()
    {
        foreach (var gift in masters.Gifts.Where(gift => gift.GiftGuideInfo is null))
        {
            Add(gift, "gift_guide_info", "somebody has to hand the gift over: give an actor and a message");
        }

        // The gifts that end up in the storehouse, where a hat is of no use. The daily gift and
        // those of dungeons without a time attack can be null, which the loop below passes over.
        GiftMaster?[] stored =
        [
            .. masters.GiftSettingMaster.StartingGiftMaster ?? [],
            masters.GiftSettingMaster.DailyGiftMaster,
            .. masters.Dungeons.Select(dungeon => dungeon.TimeAttackInfo?.GiftMaster),
        ];
        foreach (var reward in stored.SelectMany(gift => gift?.Items ?? []).Where(reward => IsHat(reward.ItemMaster!)))
        {
            Add(reward, "item_master_id", $"this hat would lie in the storehouse and couldn't be worn: {HatSources}");
        }

        foreach (var dungeon in masters.Dungeons)
        {
            // A reward without a floor number counts for the last floor. In a dungeon of 10
            // floors, one without a number and one for floor 10 share a group, and the second of
            // them is reported.
            foreach (var reward in (dungeon.DungeonRewards ?? []).GroupBy(reward => reward.FloorNumber ?? dungeon.FloorCount).SelectMany(floor => floor.Skip(1)))
            {
                Add(reward, "floor_number", "a floor gives only its first reward: put everything into one gift");
            }
        }

        var gallery = masters.GallerySettingMaster;
        // Both lists are joined, so that a gift used once in the gallery and once for the ranch is
        // found too.
        GalleryReward[] steps = [.. gallery.GalleryRewards ?? [], .. gallery.RanchRewards ?? []];
        foreach (var step in steps.GroupBy(step => step.GiftMasterId).SelectMany(gift => gift.Skip(1)))
        {
            Add(step, "gift_master_id", "a gift is opened once: each step needs one of its own");
        }

        // Asks GalleryModel which monsters leave a crystal, so that the full counts follow its
        // rule and not a second copy of it.
        var droppers = GalleryModel.GetCrystalDroppers(masters).ToList();
        // With 20 pages and 30 such monsters the last step must be at 50. The ranch leaves out
        // bosses: with 4 among the 30 its last step is at 26.
        CheckLastStep(gallery.GalleryRewards, masters.Gallerys.Count() + droppers.Count, "the full gallery, with a place for each page and for each monster's crystal");
        CheckLastStep(gallery.RanchRewards, droppers.Count(enemy => !enemy.IsBoss), "the full ranch");
        foreach (var enemy in masters.Enemys.Where(enemy => enemy is { CaptureSuccessRate: > 0, IsDropCrystal: false }))
        {
            Add(enemy, "capture_success_rate", "the ranch counts only monsters that leave a crystal: give it a drop_crystal");
        }
    }

    private void CheckLastStep(GalleryReward[]? steps, int fullCount, string what)
    {
        // The last step is the one with the greatest count, wherever it is written. Without any
        // steps there is nothing to check.
        if (steps?.MaxBy(step => step.Count) is { } last && last.Count != fullCount)
        {
            Add(last, "count", $"the last step is for {what}: write {fullCount}");
        }
    }

    private void CheckGoods()
    {
        // Goods sold for gold and goods of dungeon shops follow the same rule, so they are checked
        // as one list.
        var goods = masters.Shops.OfType<ShopMasterGold>().Select(row => row.Item)
            .Concat((masters.DungeonShopSettingMaster.DungeonShopMasters ?? []).Select(row => row.Item));
        foreach (var item in goods)
        {
            NeedBagItem(item, "item_master_id", item.ItemMaster!);
        }

        // Gold may lie on a floor, so it is let through here, although NeedBagItem would refuse
        // it.
        foreach (var row in masters.FloorItems.Where(row => row.ItemMaster!.Type != ItemCategoryType.Gold))
        {
            NeedBagItem(row, "item_id", row.ItemMaster!);
        }

        foreach (var row in masters.Shops.OfType<ShopMasterMedal>().Where(row => !IsHat(row.Item.ItemMaster!)))
        {
            Add(row.Item, "item_master_id", "the buyer would get nothing: the medal shop sells only hats");
        }
    }

    private void CheckExpeditions()
    {
        foreach (var expedition in masters.Expeditions)
        {
            if (expedition.UnlockCondition is not null && string.IsNullOrEmpty(expedition.UnlockMessage))
            {
                Add(expedition, "unlock_message", "say how this expedition is opened");
            }

            // Fails for an empty list as well as for weights that are all 0, since both add up to
            // 0.
            if (expedition.Rewards.Sum(reward => reward.Probability) < 1)
            {
                Add(expedition, "rewards", "nobody could come home: the rewards need weights above 0");
            }

            foreach (var reward in expedition.Rewards)
            {
                NeedBagItem(reward, "item_master_id", reward.ItemMaster!);
            }

            foreach (var find in (expedition.JustOnceItemLotteryTable?.Rewards ?? []).Where(find => !IsHat(find.ItemMaster!)))
            {
                Add(find, "item_master_id", "the finder would get nothing: only hats can be found once");
            }
        }
    }

    private void CheckHats()
    {
        foreach (var hat in masters.Items.Where(IsHat))
        {
            // A character without a list of hats gives null here, which counts as not wearing it.
            if (!masters.Characters.Any(character => character.HeadgearItemIds?.Contains(hat.Id) is true))
            {
                Add(hat, "id", "nobody can wear this hat: add it to a character's headgear_item_ids");
            }

            // Such a hat needs its monster's row, whose id is fixed in the game's code and not
            // written by the author.
            if (HeadgearPersistentAbility.IsPutMortigolemInitially(hat) && masters.GetEnemy(Enemy.MortigolemId) is null)
            {
                Add(hat, "image_id", $"this hat calls monster {Enemy.MortigolemId}, which isn't in Enemy");
            }
        }
    }

    /// <summary>
    /// Notes a mistake for the four types that can't be carried as items. Hats get the list of
    /// places that can give them, the other three are sent to a gift.
    /// </summary>
    private void NeedBagItem(object row, string key, ItemMaster item)
    {
        if (item.Type is ItemCategoryType.Headgear or ItemCategoryType.Gold or ItemCategoryType.ExpeditionTicket or ItemCategoryType.Medal)
        {
            Add(row, key, $"{item.Type} would become a useless item here: {(IsHat(item) ? HatSources : "put it into a gift")}");
        }
    }

    /// <summary>
    /// The row must be the very object that the reader entered in places; an equal copy isn't found
    /// and the lookup throws.
    /// </summary>
    private void Add(object row, string key, string message) => mistakes.Add(places[row], key, message);
}
