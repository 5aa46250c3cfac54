using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Keys pressed with the untidy timing of real fingers.</summary>
public sealed class KeyTests : IDisposable
{
    private static readonly Loc Start = new(3, 3);

    private readonly Arena _arena = new();
    private readonly HeadlessPlayer _player;

    public KeyTests()
    {
        _arena.Prepare(Start);
        _player = new HeadlessPlayer(_arena.Loop);
    }

    public void Dispose() => _arena.Dispose();

    [Theory]
    [InlineData("+Shift 5 +Up 5 -Up 20 -Shift", Dir.N, 0, 0, 0)]
    [InlineData("+Shift 5 +Up 5 -Shift 20 -Up", Dir.N, 0, 0, 0)]
    [InlineData("+Shift +Left 5 -Left -Shift", Dir.W, 0, 0, 0)]
    [InlineData("+Shift 5 +Up 2 +Left 8 -Up 3 -Left 5 -Shift", Dir.NW, 0, 0, 0)]
    [InlineData("+Shift 5 +Up 5 -Up 5 -Shift 5 +Down 5 -Down", Dir.S, 1, 0, 1)]
    [InlineData("+Shift 5 +Up 5 -Up 5 +X 2 -X 60 -Shift", Dir.N, 0, 0, 1)]
    [InlineData("+Digit1 5 +Up 5 -Up 60 -Digit1", Dir.E, 0, 0, 0)]
    [InlineData("+Up 2 +Left 6 -Up 2 -Left", Dir.NW, -1, -1, 1)]
    [InlineData("+Up 10 +Right 4 -Up 3 -Right", Dir.E, -1, 1, 2)] // rolled from one key to the next
    [InlineData("+Shift 5 +Up 5 -Shift 2 -Up +Right 10 -Right", Dir.E, 0, 1, 1)]
    [InlineData("+Right 2 +Control 2 +Up 10 -Up -Right -Control", Dir.NE, -1, 1, 1)]
    [InlineData("+Control 5 +Up 2 +Right 10 -Up 2 -Control 3 -Right", Dir.NE, -1, 1, 1)]
    [InlineData("+V 10 -V", Dir.E, 0, 0, 1)]
    [InlineData("+X 2 -X +Down +Left 3 -Down 2 -Left", Dir.SW, 1, -1, 2)] // tapped while the hero still swings
    [InlineData("+X 2 -X 18 +X 2 -X", Dir.E, 0, 0, 2)] // just before the swing's end
    [InlineData("+X 2 -X 2 +X 2 -X", Dir.E, 0, 0, 1)] // too early
    [InlineData("+X 2 -X 2 +Down 2 -Down 2 +Right 22 -Right", Dir.E, 1, 1, 3)]
    [InlineData("+Up 60 +X 2 -X 40 -Up", Dir.N, -2, 0, 3)] // against what stops him
    [InlineData("+Right 16 +X 4 -X 8 -Right", Dir.E, 0, 1, 2)] // on his way
    [InlineData("+Up 24 +V 3 -Up 3 -V", Dir.N, -2, 0, 3)]
    [InlineData("+V 5 +X 4 -X 60 -V", Dir.E, 0, 0, 2)]
    [InlineData("+V 5 +Down 4 -Down 60 -V", Dir.S, 1, 0, 2)]
    [InlineData("+Shift 10 +V 40 -V 10 +V 4 -Shift 4 -V", Dir.E, 0, 0, 1)]
    public void TheHeroDoesWhatWasMeant(string script, Dir facing, int rows, int cols, int turns)
    {
        var before = _arena.Sys.FloorTurnCount;

        _player.Play(script);

        _arena.Loop.Step(120);
        Assert.Equal(
            (facing, Start + new Loc(rows, cols), turns),
            (_arena.Player.Dir, _arena.ToDrawing(_arena.Player.Loc), _arena.Sys.FloorTurnCount - before));
    }

    [Theory]
    [InlineData("+Up 2 +X 4 -X -Up 60")]
    [InlineData("+Up +X 4 -X -Up 60")]
    public void ABlowGoesWhereTheArrowLeads(string script)
    {
        var monster = _arena.AddMonster("Slime", Start + new Loc(-1, 0));
        var hp = monster.Hp;

        _player.Play(script);

        Assert.True(monster.Hp < hp);
    }

    [Theory]
    [InlineData("+Left 2 +Space 3 -Left 2 -Space", -1)]
    [InlineData("+Left +Space 3 -Left 2 -Space", -1)]
    [InlineData("+X 2 -X 18 +Left 3 -Left 3 +Space 3 -Space", -1)] // while the hero still swings
    [InlineData("+X 2 -X 18 +Space 3 -Space 3 +Left 3 -Left", 0)]
    public void AShotFollowsOnlyTheStepThatWasPressedBeforeIt(string script, int cols)
    {
        using var host = new RunHost(new EmptyStorage());
        host.ShowWindows();
        host.Start(2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var run = host.System;
        Array.ForEach(run.ChooseEnemies(static _ => true), enemy => run.RemoveEnemy(enemy, DeathCauseType.System));
        var arrows = DungeonItemFactory.CreateWithValue(run.Masters.Items.First(static item => item.Type == ItemCategoryType.Arrow), 9, null, ItemIdentificationType.All);
        run.Player.AddItem(arrows);
        run.Player.EquipWeapon(arrows);
        run.Player.PlayWalk(Dir.E);
        var place = run.Player.Loc;

        new HeadlessPlayer(host.Loop).Play(script);
        host.StepUntil(() => arrows.Value == 8);

        Assert.Equal(place + new Loc(0, cols), run.Player.Loc);
    }

    [Fact]
    public void ATapInDeepSleepIsForgotten()
    {
        _arena.Player.ForceApplyStatus(StatusType.DeepSleep, 4);

        _player.Play("+V 3 -V 10 +Up 4 -Up 120");

        Assert.Equal((GameState.WaitInput, Start), (_arena.Sys.GameState, _arena.ToDrawing(_arena.Player.Loc)));
    }

    /// <summary>Whoever knows his bag by heart drinks the second potion without looking, even while the hero still walks or strikes.</summary>
    [Theory]
    [InlineData("+Left 20 +B 4 -B 4 +Down 4 -Down 4 -Left +X 4 -X 4 +X 4 -X 20 +X 4 -X")]
    [InlineData("+Left 24 +B 4 -B 4 +Down 4 -Down 4 -Left +X 4 -X 4 +X 4 -X")]
    [InlineData("+X 4 -X 4 +B 4 -B 4 +Right 4 -Right 4 +Left 4 -Left 4 +Down 4 -Down 60 +X 4 -X 8 +X 4 -X")] // from one tab to the other and back
    [InlineData("+X 4 -X 4 +B 4 -B 4 +Down 4 -Down 4 +X 4 -X 4 +X 4 -X 60 +X 4 -X 8 +X 4 -X")] // too soon to confirm
    [InlineData("+X 4 -X 4 +B 4 -B 2 +Down 4 -Down 2 +B 4 -B 2 +Down 4 -Down 60 +X 4 -X 8 +X 4 -X")] // all over again, since nothing opened
    [InlineData("+Digit1 6 +B 4 -B +Down 4 -Digit1 2 -Down 20 +X 4 -X 8 +X 4 -X")] // rolled on from the map
    [InlineData("+Right 6 -Right 2 +Left 2 -Left 1 +B 2 -B 1 +Down 2 -Down 120 +X 4 -X 8 +X 4 -X")] // before the step that was tapped first
    public void TheBagHearsArrowsThatWereTappedBeforeItOpened(string script)
    {
        using var host = new RunHost(new EmptyStorage());
        host.ShowWindows();
        host.Start(2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var player = host.System.Player;
        Array.ForEach([500, 501, 502], id => player.AddItem(DungeonItemFactory.Create(host.System.MasterGetter.FindItemMaster(id)!, null, host.System.Random, ItemIdentificationType.All)));
        var (row, second) = (player.Loc.Row, player.Items[1]);

        new HeadlessPlayer(host.Loop).Play(script);

        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        Assert.Equal((row, 2, false), (player.Loc.Row, player.Items.Count, player.Items.Contains(second)));
    }

    /// <summary>A key that was pressed for a window, or for the floor, is still down when the other one comes up.</summary>
    [Theory]
    [InlineData("+B 4 -B 40 +Left 3 +C 4 -C 8 -Left 60", 0, false)]
    [InlineData("+Digit1 20 +M 3 -Digit1 3 -M 30 +C 4 -C 30 +Digit1 20 +B 3 -Digit1 3 -B 30", 0, true)] // from the map
    [InlineData("+Digit1 20 +B 60 -Digit1 30 -B", 0, false)]
    public void WindowsAndTheFloorShareTheKeys(string script, int steps, bool isBagOpen)
    {
        using var host = new RunHost(new EmptyStorage());
        host.ShowWindows();
        host.Start(2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var start = host.System.Player.Loc;
        var player = new HeadlessPlayer(host.Loop);

        player.Play(script);

        Assert.Equal(
            (start + new Loc(0, -steps), isBagOpen),
            (host.System.Player.Loc, player.Texts.Contains(TermDefinition.DungeonItemSelectionDialog.Title)));
    }
}
