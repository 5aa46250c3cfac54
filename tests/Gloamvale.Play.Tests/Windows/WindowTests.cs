using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Windows;

public sealed class WindowTests : IDisposable
{
    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory("run").FullName);

    /// <summary>Whatever a player does in a run's windows can be done by mouse alone, by keys alone and by gamepad alone.</summary>
    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void EveryDeviceIsEnough(Device device)
    {
        using var host = new RunHost(_files);
        host.ShowWindows();
        host.Start(2, seed: 1);
        var hands = new Hands(host, device);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var player = host.System.Player;
        var potion = Give(host, ItemCategoryType.Potion);
        var sword = Give(host, ItemCategoryType.Weapon);

        hands.OpenBag();
        hands.Choose(sword.TrueName);
        hands.Use(TermDefinition.Common.Equipment, Key.X, GamepadButtons.South);
        hands.AwaitTurn();
        Assert.Equal(sword, player.EquippedWeapon);

        hands.OpenBag();
        hands.Use(TermDefinition.DungeonItemSelectionDialog.SortItems, Key.V, GamepadButtons.West);
        Assert.Equal([sword, potion], player.Items);
        hands.Choose(potion.TrueName);
        hands.Use(TermDefinition.Common.Put, Key.Digit1, GamepadButtons.LeftShoulder);
        hands.AwaitTurn();
        Assert.Equal([sword], player.Items);

        hands.OpenBag();
        hands.Use(TermDefinition.DungeonItemSelectionDialog.UnderFoot, Key.B, GamepadButtons.North);
        hands.Use(TermDefinition.Common.Throw, Key.Digit2, GamepadButtons.RightShoulder);
        hands.AwaitTurn();
        Assert.Null(host.System.FindFieldItem(player.Loc));

        hands.OpenMenu();
        hands.Choose(TermDefinition.DungeonMenuDialog.ShowMessageHistory);
        hands.Await(string.Format(TermDefinition.DungeonPage.EquipFormat, sword.TrueName));
        hands.Close();

        Config.FastMode = true;
        hands.OpenMenu();
        hands.Choose(TermDefinition.DungeonMenuDialog.Setting);
        hands.Choose(TermDefinition.DungeonSettingDialog.Note_FastMode);
        hands.Close();
        hands.AwaitTurn();
        Assert.False(Config.FastMode);

        hands.OpenMenu();
        hands.Choose(TermDefinition.DungeonMenuDialog.Interupt);
        hands.Use(TermDefinition.Common.Ok, Key.X, GamepadButtons.South);
        host.StepUntil(() => host.Run.IsCompleted);
        Assert.True(host.Interruptions.Exists());
    }

    [Fact]
    public void TheLogTellsEveryMessageFromTheLatestOn()
    {
        using var host = new RunHost(_files);
        host.ShowWindows();
        host.Start(2, seed: 1);
        var hands = new Hands(host, Device.Keyboard);
        hands.AwaitTurn();
        foreach (var message in (string[])["Long ago", .. Enumerable.Repeat("A miss", 20), "A hit", "A miss"])
        {
            host.System.Message(message);
        }

        hands.OpenMenu();
        hands.Choose(TermDefinition.DungeonMenuDialog.ShowMessageHistory);
        hands.Await("A hit");
        Assert.Equal(["A miss", "A hit", "A miss"], hands.Player.Texts.SkipWhile(text => text != "A miss").Take(3));
        Assert.DoesNotContain("Long ago", hands.Player.Texts);

        for (var i = 0; i < 8; i++)
        {
            hands.Player.Press(Key.Down, frames: 10);
        }

        Assert.Contains("Long ago", hands.Player.Texts);
    }

    [Fact]
    public void WhoeverStepsBackFindsTheBagAsHeLeftIt()
    {
        using var host = new RunHost(_files);
        host.ShowWindows();
        host.Start(2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        DungeonItem[] items = [.. Enumerable.Range(0, 20).Select(i => Give(host, i % 2 == 0 ? ItemCategoryType.Weapon : ItemCategoryType.Shield))];
        var hands = new Hands(host, Device.Keyboard);
        hands.OpenBag();
        hands.Await(items[0].TrueName);
        for (var i = 0; i < 12; i++)
        {
            hands.Player.Press(Key.Down, frames: 6);
        }

        var place = host.Loop.World.Events.Selected!.RectTransform.WorldBounds;
        hands.Player.Press(Key.Enter);
        hands.Use(TermDefinition.Common.Back, Key.C, GamepadButtons.East);
        hands.Await(TermDefinition.DungeonItemSelectionDialog.Title);
        Assert.Equal(place, host.Loop.World.Events.Selected!.RectTransform.WorldBounds);
    }

    /// <summary>Nobody has to stop for his bag. The key that is still held walks on neither here nor to the other tab.</summary>
    [Fact]
    public void TheBagOpensInTheMiddleOfAWalk()
    {
        using var host = new RunHost(_files);
        host.ShowWindows();
        host.Start(2, seed: 1);
        var hands = new Hands(host, Device.Keyboard);
        hands.AwaitTurn();
        foreach (var enemy in host.System.GetEnemies().ToArray())
        {
            host.System.RemoveEnemy(enemy, DeathCauseType.System);
        }

        var start = host.System.Player.Loc;
        hands.Player.Hold(Key.Right);
        host.Loop.Step(10);
        Assert.Equal(GameState.Act, host.System.GameState);

        hands.Player.Press(Key.B, frames: 4);
        host.Loop.Step(60);

        Assert.NotEqual(start, host.System.Player.Loc);
        Assert.Contains(TermDefinition.DungeonItemSelectionDialog.Title, hands.Player.Texts);
    }

    /// <summary>Whoever needs a potion doesn't wait until the last of them has struck. Whoever strikes on needs none.</summary>
    [Theory]
    [InlineData("60", true)]
    [InlineData("60 +X 1 -X 1", false)]
    [InlineData("+Down 3 -Down 60 +X 1 -X 1", false)]
    public void TheBagOpensForAPressWhileManyMonstersStrike(string script, bool isOpening)
    {
        using var host = new RunHost(_files);
        host.ShowWindows();
        host.Start(2, seed: 1);
        var hands = new Hands(host, Device.Keyboard);
        hands.AwaitTurn();
        var run = host.System;
        run.Player.HpData.Value = new HpData(200, 200);
        foreach (var dir in Dirs.All.Where(dir => run.CanPlaceCharacter(run.Player.Loc.Forward(dir), disallowWaterCell: true)))
        {
            run.PlaceEnemy(run.Masters.Enemys.First().Id, run.Player.Loc.Forward(dir), dir.Opposite(), isActImmediately: false);
        }

        hands.Player.Press(Key.V);
        hands.AwaitTurn();
        hands.Player.Press(Key.V);
        hands.Player.Press(Key.B);
        hands.Player.Play(script);
        Assert.Equal(GameState.Act, run.GameState);

        host.StepUntil(() => run.GameState != GameState.Act);
        host.Loop.Step(30);
        Assert.Equal(isOpening, hands.Player.Texts.Contains(TermDefinition.DungeonItemSelectionDialog.Title));
    }

    [Fact]
    public void WhoeverOpensHisBagInARunThatSteersItselfRunsNoFurther()
    {
        using var host = new RunHost(_files);
        host.ShowWindows();
        host.Start(2, seed: 1);
        var hands = new Hands(host, Device.Keyboard);
        hands.AwaitTurn();
        host.System.KeyPad.IsAIDashMode = true;
        hands.Player.Hold(Key.C);
        hands.Player.Press(Key.Left, frames: 6);

        hands.Player.Press(Key.B);
        hands.Player.Release(Key.C);
        hands.Await(TermDefinition.DungeonItemSelectionDialog.Title);
        var place = host.System.Player.Loc;
        hands.Close();
        host.Loop.Step(60);

        Assert.Equal(place, host.System.Player.Loc);
    }

    [Fact]
    public void TwoCommandsAtOnceAreOne()
    {
        using var host = new RunHost(_files);
        host.ShowWindows();
        host.Start(2, seed: 1);
        var hands = new Hands(host, Device.Keyboard);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var item = Give(host, ItemCategoryType.Weapon);
        hands.OpenBag();
        hands.Choose(item.TrueName);
        hands.Await(TermDefinition.Common.Put);

        hands.Player.Hold(Key.X);
        hands.Player.Hold(Key.Digit1);
        hands.Player.Hold(Key.Digit2);
        host.Loop.Step();
        hands.AwaitTurn();

        Assert.Equal(item, host.System.Player.EquippedWeapon);
        Assert.Equal([item], host.System.Player.Items);
    }

    [Theory]
    [InlineData("+X 60 -X 20", 0)]
    [InlineData("+X 60 -X 20 +X 1 -X 20", 1)]
    [InlineData("+C 3 +X 4 -X -C 20", 1)] // rolled from one key to the next, while the window still fades
    public void OnlyThePressAfterTheOneThatLeavesAWindowIsABlow(string script, int blows)
    {
        using var host = new RunHost(_files);
        host.ShowWindows();
        host.Start(2, seed: 1);
        var hands = new Hands(host, Device.Keyboard);
        hands.OpenMenu();
        hands.Await(TermDefinition.DungeonMenuDialog.ShowFoot);
        var turn = host.System.FloorTurnCount;

        hands.Player.Play(script);
        hands.AwaitTurn();

        Assert.Equal(turn + blows, host.System.FloorTurnCount);
    }

    /// <summary>The goods are the player's as soon as they are paid for, even if the game ends while he still reads of it.</summary>
    [Fact]
    public void WhatIsPaidForIsNeverLost()
    {
        int goods;
        using (var host = new RunHost(_files))
        {
            host.ShowWindows();
            host.Game.ItemModel.AddMedal(3);
            host.Start(2, seed: 1);
            var hands = new Hands(host, Device.Mouse);
            hands.OpenBag();
            hands.Choose(TermDefinition.DungeonShopDialog.Title);
            hands.Choose($"{TermDefinition.Common.Medal}:1");
            hands.Choose(TermDefinition.Common.Ok);
            goods = host.Game.Masters.DungeonShopSettingMaster.DungeonShopMasters![0].Item.ItemMasterId;
            hands.Await(string.Format(
                TermDefinition.ConfirmWatchMovieRewardDialog.ResultTextFormat, host.Game.Masters.GetItem(goods)!.Name));
        }

        using var next = new RunHost(_files);
        next.Continue();
        next.StepUntil(() => next.System.GameState == GameState.WaitInput);
        Assert.Equal(goods, Assert.Single(next.System.Player.Items).MasterId);
        Assert.Equal(2, next.Game.ItemModel.Medal.Item);
    }

    public void Dispose() => _files.Delete();

    private static DungeonItem Give(RunHost host, ItemCategoryType type)
    {
        var item = DungeonItemFactory.CreateWithValue(host.Game.Masters.Items.First(item => item.Type == type), 0, null, ItemIdentificationType.All);
        host.System.Player.AddItem(item);
        return item;
    }
}
