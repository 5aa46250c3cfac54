using Pelvane.Gloamvale.Pages.Dungeon;
using Quarn;
using TaskNavigation.GroupNavigation;

namespace Pelvane.Gloamvale.Pages;

/// <content>There is no home yet: one run follows the other.</content>
public sealed partial class MainScene
{
    private PageGroupItem Runs(string key, Func<DungeonGroupModel> create) => PageGroupItem.Item(key, create, CreateDungeonNavigator).WithoutHistory();

    /// <summary>Whoever has suspended the run takes a break. The next start of the game goes on with it.</summary>
    private DungeonGroupModel LeaveOrCreateNextRun()
    {
        if (Game.DungeonModel.DungeonInterruptionStorage.Exists())
        {
            World.Current.Quit();
        }

        return CreateNextRun();
    }

    /// <summary>The tutorial first, then the next dungeon that the player has not finished.</summary>
    private DungeonGroupModel CreateNextRun()
    {
        var model = new DungeonGroupModel(Game);
        if (!Game.DungeonModel.IsTutorialCleared)
        {
            return model.CreateModelForTutorial();
        }

        var open = Game.DungeonModel.DungeonItems.Where(dungeon => !dungeon.IsTutorial && Game.DungeonModel.IsUnlocked(dungeon.Id)).ToArray();
        var next = open.FirstOrDefault(dungeon => Game.DungeonModel.GetAchievedCount(dungeon.Id) == 0) ?? open[^1];
        var character = Game.Masters.DungeonSettingMaster.TutorialCharacterMasterId;
        if (next.CanBringItem && !Game.DungeonModel.DungeonInterruptionStorage.Exists() && !Game.DungeonModel.DungeonResultStorage.Exists())
        {
            PackBag(character);
        }

        return new DungeonGroupModel(Game, next.Id, character, 1, next.InitialLevel ?? 1);
    }

    /// <summary>Nobody packs at home yet: whatever lies there and fits comes along, and the best of it is worn.</summary>
    private void PackBag(int characterMasterId)
    {
        var items = Game.ItemModel;
        var room = Game.CharacterModel.GetBaggageCapacity(characterMasterId) - items.BaggageItems.Items.Count();
        items.MoveToBaggage(characterMasterId, [.. items.StorehouseItems.Items.Take(Math.Max(room, 0)).Select(static item => item.Id)]);
        if (items.EquippedWeapon is null && items.BaggageItems.Items.Where(static item => item.Offense is not null).MaxBy(static item => item.Offense) is { } weapon)
        {
            items.Equip(weapon);
        }

        if (items.EquippedShield is null && items.BaggageItems.Items.Where(static item => item.Defense is not null).MaxBy(static item => item.Defense) is { } shield)
        {
            items.Equip(shield);
        }
    }
}
