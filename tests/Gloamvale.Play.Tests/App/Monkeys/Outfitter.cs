/*
 * Sets up what the player owns and which hero he plays, drawing from the monkey's own random
 * numbers so that a seed repeats it. Raise is called once after each start of the program and
 * gives lasting progress according to the upbringing. Prepare is called for a dungeon before its
 * run and changes the heroes' tables, the selected hero and mostly the bag. Both do their work
 * within SaveOnce.
 */
using Gloamvale.Play.Tests.Progress;
using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>Gives the monkey its advantages, all of them before a run begins: what a run starts with is part of its replay.</summary>
internal sealed class Outfitter(GameModel game, Random random)
{
    public const int GiantHp = 990;

    /// <summary>
    /// Nullable like its neighbour, so that both can stand in one choice with null, which means the
    /// hero's own stature.
    /// </summary>
    private static readonly (int Hp, int Power)? Giant = (GiantHp, 400);
    private static readonly (int Hp, int Power)? Weakling = (9, 2);

    /// <summary>
    /// The first two places matter: Pack takes the weapon and the shield from them by index.
    /// </summary>
    private static readonly ItemCategoryType[] Wares =
    [
        ItemCategoryType.Weapon, ItemCategoryType.Shield, ItemCategoryType.Accessory, ItemCategoryType.Arrow, ItemCategoryType.Food,
        ItemCategoryType.Potion, ItemCategoryType.Magic, ItemCategoryType.Wand, ItemCategoryType.Feed,
    ];

    /// <summary>
    /// Copied before Prepare first overwrites the tables, since the heroes' own values could not be
    /// restored from there afterwards.
    /// </summary>
    private readonly Dictionary<int, (int Hp, int Power)> _statures = game.Masters.Characters.ToDictionary(static hero => hero.Id, static hero => (hero.InitialHp, hero.Power));

    private ItemModel Items => game.ItemModel;

    public void Raise(Upbringing upbringing) => game.SaveOnce(() =>
    {
        if (upbringing == Upbringing.Newcomer)
        {
            return;
        }

        game.SkipBeginning();
        foreach (var dungeon in game.Masters.Dungeons.Where(static dungeon => !dungeon.IsTutorial))
        {
            // One floor short of the end: a dungeon of 10 floors is recorded with 9 completed.
            var record = new ActionRecordDungeon { MasterId = dungeon.Id, Unlocked = true, CompletedFloorNumber = dungeon.FloorCount - 1 };
            game.Change(SyncDifference.Update(nameof(SyncRepository.DungeonRecords), record));
        }

        if (upbringing == Upbringing.Heir)
        {
            game.Masters.Characters.ToList().ForEach(hero => game.CharacterModel.UnlockCharacter(hero.Id));
            Items.AddGold(100_000);
            Items.AddMedal(60);
            return;
        }

        new Completionist(game).PlayUntilNothingIsNew();
        // Keeps at least twelve places of the storehouse free, so a capacity of 100 leaves at most
        // 88 items there.
        Items.ResetItems([.. Items.StorehouseItems.Items.Take(Items.StorehouseCapacity - 12)], [.. Items.BaggageItems.Items.TakeLast(10)], []);
        // Whole division drops the half: of 7 medals 3 are taken and 4 stay.
        Items.AddMedal(-Items.Medal.Item / 2);
        game.Change(SyncDifference.Reset(nameof(SyncRepository.PurchasedShopMasterIds), game.Repository.PurchasedShopMasterIds.Items.Where(static id => id.Value % 2 == 0)));
    });

    /// <summary>
    /// Chooses a hero and, most times, packs his bag. The tables make some heroes weaklings and some giants, since not every
    /// dungeon admits equipment.
    /// </summary>
    public void Prepare(DungeonMaster dungeon) => game.SaveOnce(() =>
    {
        // Half of the draws give giants, a quarter weaklings and a quarter the usual heroes.
        var stature = random.Pick([Giant, Giant, Weakling, null]);
        foreach (var master in game.Masters.Characters)
        {
            (master.InitialHp, master.Power) = stature ?? _statures[master.Id];
        }

        var hero = random.Pick([.. game.Masters.Characters.Where(hero => game.CharacterModel.IsUnlocked(hero.Id))]);
        game.CharacterModel.SetLatestSelectedCharacterId(hero.Id);
        if (random.Next(4) > 0)
        {
            // With room for 20 items the bag gets 16 to 20. Where nothing may be brought, a count
            // of 0 empties it.
            Pack(dungeon.CanBringItem ? hero.ItemMaxCount - random.Next(5) : 0);
        }
    });

    /// <summary>A weapon and a shield, often very good ones, and things of all kinds.</summary>
    private void Pack(int count)
    {
        var (id, values, sharpness) = (Items.GetMaxItemId(), new XorshiftRandom((uint)random.Next()), random.Pick([0, 8, 18]));
        // Made into an array at once, because going through the query again would create other
        // items with other ids.
        Item[] bag = [.. Enumerable.Range(0, count).Select(place => Create(place < 2 ? Wares[place] : random.Pick(Wares), place < 2 ? sharpness : 0))];
        Items.ResetItems([.. Items.StorehouseItems.Items], bag, bag.Take(2).Select(static item => item.Id));

        Item Create(ItemCategoryType type, int bonus)
        {
            var kind = random.Pick([.. game.Masters.Items.Where(item => item.Type == type)]);
            // Ids go on from the highest one in use, so no new item shares its id with an old one.
            return new Item(++id, kind.Id, kind.CalcItemValue(values) + bonus, null, false);
        }
    }
}
