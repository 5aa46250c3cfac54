using GeneratedCommon;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Home;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>The windows between the home and a run, full and empty. Each sets up what it needs when it opens.</summary>
internal static class DepartureWindows
{
    public static KitWindow[] Create(KitGame game)
    {
        var (dialogs, masters, items) = (game.Dialogs, game.Model.Masters, game.Model.ItemModel);
        var hero = masters.Characters.First().Id;
        var longest = masters.Dungeons.Where(static dungeon => dungeon.Checkpoint is not null).MaxBy(static dungeon => dungeon.DungeonName.Length)!;
        var puzzle = masters.Dungeons.First(static dungeon => dungeon.IsPuzzle);
        var hat = masters.Items.Where(static item => item.Type == ItemCategoryType.Headgear).MaxBy(static item => AbilityTextFormatter.GetEffectText(item).Length)!;

        // The longest names first.
        Item[] things =
        [
            .. masters.Items.Where(static item => item.Type.CanEquip() || item.Type is ItemCategoryType.Food or ItemCategoryType.Potion or ItemCategoryType.Magic or ItemCategoryType.Wand)
                .OrderByDescending(static item => item.Name.Length)
                .Select(static (item, i) => new Item(i + 1, item.Id, 12, null, i == 5))
                .With(masters),
        ];
        var sword = things.First(static item => item.Offense is not null);
        return
        [
            new("Dungeons", () => Unlocked(dialogs.CreateDungeonSelection)),
            new("Dungeon", () => Unlocked(() => dialogs.CreateDungeonDetail(game.Model.DungeonModel.DungeonItems.First(dungeon => dungeon == longest)))),
            new("Challenges", () => dialogs.CreateSealedDetail(SealType.Potion | SealType.Weapon | SealType.Continue)),
            new("Rankings", dialogs.CreateRankingSelection),
            new("Departure", () => Packed(things, () => dialogs.CreateDungeonConfirmation(longest.Id, hero))),
            new("Departure with nothing", () => Packed([], () => dialogs.CreateDungeonConfirmation(longest.Id, hero))),
            new("Checkpoint", () => dialogs.CreateDungeonCheckpoint(longest.Id, longest.Checkpoint!)),
            new("Puzzles", () => Unlocked(() => dialogs.CreatePuzzleFloorSelection(puzzle.Id))),
            .. masters.Characters.Select(character =>
                new KitWindow($"Character {character.Id}", () => Packed(things, () => dialogs.CreateCharacterSelection(null, hero, character.Id)))),
            new("No headgear", () =>
            {
                game.Model.Change(SyncDifference.Reset(nameof(SyncRepository.AcquiredItemIds), Array.Empty<Id>()));
                return dialogs.CreateHeadgearSelection(hero);
            }),
            new("Headgear", () => Unlocked(() =>
            {
                items.EquipHeadgear(hero, masters.Characters.First().HeadgearItemIds![1]);
                return dialogs.CreateHeadgearSelection(hero);
            })),
            new("A hat", () => dialogs.CreateHeadgearDetail(hat, hero)),
            new("Bag at home", () => Packed(things, () => dialogs.CreateHomeItemSelection(ItemStorageType.Baggage))),
            new("Storehouse", () => Packed(things, () => dialogs.CreateHomeItemSelection(ItemStorageType.Storehouse))),
            new("Empty storehouse", () => Packed([], () => dialogs.CreateHomeItemSelection(ItemStorageType.Storehouse))),
            new("Sword at home", () => dialogs.CreateHomeItemOperation(sword, canEquip: true, isEquipped: false, ItemStorageType.Baggage)),
            new("Sale", () => dialogs.CreateHomeItemSelling(things)),
            new("Small sale", () => dialogs.CreateHomeItemSelling([sword])),
            new("Not for sale", () => dialogs.CreateHomeFeedItemSelling(things[..2])),
        ];

        object Unlocked(Func<object> create)
        {
            foreach (var dungeon in masters.Dungeons)
            {
                var record = new ActionRecordDungeon { MasterId = dungeon.Id, Unlocked = true, AchievedCount = dungeon.Id % 2 == 0 ? 12 : 0, CompletedFloorNumber = 2, Sealed = SealType.All };
                game.Model.Change(SyncDifference.Update(nameof(SyncRepository.DungeonRecords), record));
            }

            // The one with the longest name is new, and a Champion's Helm adds a trophy to each.
            game.Model.Change(
                SyncDifference.Reset(nameof(SyncRepository.DungeonLineupIds), masters.Dungeons.Except([longest]).Select(static dungeon => new Id(dungeon.Id))),
                SyncDifference.Reset(nameof(SyncRepository.AcquiredItemIds), masters.Characters.First().HeadgearItemIds!.Select(static id => new Id(id))));

            return create();
        }

        object Packed(Item[] all, Func<object> create)
        {
            Item[] bag = [.. all.Where(item => item == sword).Union(all.Take(17))];
            items.ResetItems(all.Except(bag), bag, bag.Take(1).Select(static item => item.Id));
            return create();
        }
    }
}
