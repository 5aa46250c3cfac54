using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

public sealed class DashTests : IDisposable
{
    private const int Row = 3;

    private readonly Arena _arena = new();

    /// <summary>Where the hero is after each time that the player holds the key.</summary>
    [Theory]
    [InlineData(1, null, new[] { 7, 13, 14 })] // before the passage, before the room, and in it
    [InlineData(1, ItemCategoryType.Potion, new[] { 4, 5, 7 })] // before the thing, and with it
    public void ADashStopsWhereThereIsSomethingToDecide(int col, ItemCategoryType? thing, int[] stops)
    {
        _arena.Prepare(new Loc(Row, col));
        if (thing is { } type)
        {
            _arena.AddItem(type, new Loc(Row, 5));
        }

        var player = new HeadlessPlayer(_arena.Loop);
        player.Click(((RectTransform)_arena.Loop.World.Find("Turn")!.Transform).WorldBounds.Center);
        Assert.True(_arena.Sys.KeyPad.IsDashMode);
        _arena.Sys.KeyPad.IsAIDashMode = false;

        Assert.Equal(stops, Array.ConvertAll(stops, _ =>
        {
            player.Press(Key.Right, frames: 200);
            return _arena.ToDrawing(_arena.Player.Loc).Col;
        }));
    }

    /// <summary>Two hands never let go in the same frame.</summary>
    [Fact]
    public void LettingGoOfADashIsNoStep()
    {
        using var host = new RunHost(new EmptyStorage());
        host.ShowWindows();
        host.Start(2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var run = host.System;
        run.KeyPad.IsAIDashMode = false;
        var thing = run.Player.Loc + new Loc(0, -3);
        run.DropDiscovered(DungeonItemFactory.CreateWithValue(run.Masters.Items.First(), 0, null, ItemIdentificationType.All), thing);
        var player = new HeadlessPlayer(host.Loop);
        player.Play("+C +Left 200");
        Assert.Equal(thing + new Loc(0, 1), run.Player.Loc);

        player.Play("-C 5 -Left 60");

        Assert.Equal(thing + new Loc(0, 1), run.Player.Loc);
    }

    /// <summary>One tap starts it, and until it halts no arrow counts.</summary>
    [Theory]
    [InlineData("+Left 4 -Left 200")]
    [InlineData("72 +Left 4 -Left 200")] // on the last cell
    public void ARunThatSteersItselfHearsNoArrow(string script)
    {
        _arena.Prepare(new Loc(Row, 7));
        var pad = _arena.Sys.KeyPad;
        var player = new HeadlessPlayer(_arena.Loop);
        player.Click(_arena.Loop.World.Find("Turn")!.RectTransform.WorldBounds.Center);
        pad.IsAIDashMode = true;
        player.Play("+Right 6 -Right");

        pad.TurnOffDash();
        player.Play(script);

        Assert.Equal(new Loc(Row, 14), _arena.ToDrawing(_arena.Player.Loc));
    }

    /// <summary>The whole floor moves under the hero, so every falter between two cells would be seen.</summary>
    [Fact]
    public void AHeldKeyWalksEvenly()
    {
        _arena.Prepare(new Loc(Row, 1));
        var player = new HeadlessPlayer(_arena.Loop);
        player.Hold(Key.Right);
        List<float> ways = [];
        while (_arena.ToDrawing(_arena.Player.Loc).Col < 4)
        {
            var former = _arena.Player.Position.X;
            _arena.Loop.Step();
            ways.Add(_arena.Player.Position.X - former);
        }

        var walk = ways.SkipWhile(static way => way == 0).ToArray();
        Assert.InRange(walk.Min() / walk.Max(), 0.95f, 1);
    }

    public void Dispose() => _arena.Dispose();
}
