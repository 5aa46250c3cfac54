using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using Quarn;

namespace Gloamvale.Play.Tests.Departure;

public sealed class JourneyTests
{
    /// <summary>From the home into a dungeon and back, by mouse alone, by keys alone and by gamepad alone.</summary>
    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void EveryDeviceIsEnough(Device device)
    {
        using var home = new Household(device);
        var (game, hands) = (home.Game, home.Hands);
        var (sword, potion) = (home.Some(ItemCategoryType.Weapon), home.Some(ItemCategoryType.Potion));
        var scroll = game.Masters.Items.First(static item => item is { Type: ItemCategoryType.Magic, HasDungeonEscapeSkill: true });
        var hero = game.Masters.Characters.ElementAt(1);
        var hat = hero.HeadgearItemMasters!.First()!;
        var well = game.Masters.Dungeons.First(static dungeon => dungeon is { Checkpoint: not null, CanBringItem: true });
        var checkpoint = well.Checkpoint!;
        home.Own([potion, scroll], [.. home.Loaves(3), sword]);
        home.SetRecord(well, new() { CompletedFloorNumber = checkpoint.FloorNumber - 1 });
        game.CharacterModel.UnlockCharacter(hero.Id);
        game.Change(SyncDifference.Add(nameof(SyncRepository.AcquiredItemIds), new Id(hat.Id)));
        var gold = home.Items.Gold.Item;

        Visit(well);
        hands.Use(TermDefinition.DungeonConfirmationDialog.OpenStoreHouse, Key.V, GamepadButtons.West);
        hands.Choose(sword.Name);
        hands.Use(TermDefinition.HomeItemSelectionDialog.MoveToBaggage, Key.Digit2, GamepadButtons.RightShoulder);
        home.Settle();
        hands.Close();

        home.Host.Await(TermDefinition.DungeonConfirmationDialog.SelectedCharacter);
        hands.Choose(sword.Name);
        hands.Use(TermDefinition.Common.Equipment, Key.V, GamepadButtons.West);
        hands.Choose(potion.Name);
        hands.Use(TermDefinition.Common.Sell, Key.B, GamepadButtons.North);
        Confirm(TermDefinition.Common.Ok);
        Assert.Equal([scroll.Name, sword.Name], home.Bag);
        Assert.Equal(gold + potion.BaseSellingPrice, home.Items.Gold.Item);

        hands.Use(TermDefinition.Common.Change, Key.Digit2, GamepadButtons.RightShoulder);
        hands.Await(TermDefinition.CharacterSelectionDialog.Choosing);
        hands.Press("Next character", Key.Right, GamepadButtons.Right);
        hands.Use(TermDefinition.Common.Headgear, Key.B, GamepadButtons.North);
        hands.Choose(hat.Name);
        Confirm(TermDefinition.Common.Equipment);
        Confirm(TermDefinition.Common.Change);

        hands.Use(TermDefinition.Common.Confirmation, Key.B, GamepadButtons.North);
        hands.Use(string.Format(TermDefinition.DungeonCheckpointDialog.CheckpointStartFormat, checkpoint.FloorNumber), Key.B, GamepadButtons.North);
        Confirm(TermDefinition.Common.Decide);
        var run = AwaitRun();
        Assert.Equal((checkpoint.FloorNumber, checkpoint.StartPlayerLevel), (run.FloorNumber, run.Player.Level.Value));
        Assert.Equal((hero.ItemMaxCount, sword.Name), (run.Player.ItemMaxCount, run.Player.EquippedWeapon?.TrueName));

        hands.OpenBag();
        hands.Choose(scroll.Name);
        Confirm(TermDefinition.Common.Magic);
        home.AwaitHome();
        Assert.Equal([sword.Name], home.Bag);
        Assert.Equal(sword.Id, home.Items.EquippedWeapon?.ItemMasterId);
        Assert.Equal((hero.Id, hat), (home.HeroId, home.Items.GetEquippedHeadgear(hero.Id)));

        // A puzzle takes no bag along.
        home.Own([sword, .. home.Loaves(hero.ItemMaxCount - 1)], [potion]);
        string[] owned = [.. home.Storehouse, .. home.Bag];
        Visit(game.Masters.Dungeons.First(static dungeon => dungeon.IsPuzzle));
        hands.Choose(string.Format(TermDefinition.PuzzleFloorSelectionContent.FloorNumberFormat, 1));
        Confirm(TermDefinition.Common.Ok);
        Confirm(TermDefinition.DungeonConfirmationDialog.SendToStorehouse);
        Confirm(TermDefinition.Common.Close);
        Assert.DoesNotContain(AwaitRun().Player.Items, item => item.TrueName == sword.Name);
        Assert.Equal(owned, home.Storehouse);

        void Confirm(string label)
        {
            hands.Use(label, Key.X, GamepadButtons.South);
            home.Settle();
        }

        void Visit(DungeonMaster dungeon)
        {
            Confirm(TermDefinition.HomePage.Dungeon);
            hands.Choose(dungeon.DungeonName);
            Confirm(TermDefinition.Common.Confirmation);
        }

        MainSystem AwaitRun()
        {
            home.Host.AwaitPage<DungeonPage>();
            home.CloseWindowsUntil(() => home.Host.Loop.World.Find<MainSystem>()?.GameState == GameState.WaitInput);
            return home.Host.Loop.World.Find<MainSystem>()!;
        }
    }
}
