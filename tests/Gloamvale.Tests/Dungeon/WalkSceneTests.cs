using System.Numerics;
using InGame.FirstWalk;
using PvCommon;
using Quarn;

namespace Gloamvale.Tests.Dungeon;

public sealed class WalkSceneTests
{
    private const float Cell = 90;

    private readonly FrameLoop _loop = Boot.Start();
    private readonly HeadlessPlayer _player;

    public WalkSceneTests()
    {
        SceneAssets.Load();
        _player = new HeadlessPlayer(_loop);
        new QuarnObject("walk").AddComponent(new WalkScene(5418));
        _loop.Step();
    }

    private static Vector2 Place => new(Camera.Main!.Transform.Position.X, Camera.Main.Transform.Position.Y);

    [Fact]
    public void ATapIsOneStepHoweverShort()
    {
        var start = Place;
        _player.Press(Key.Left);
        _loop.Step(30);
        Assert.Equal(start - new Vector2(Cell, 0), Place);
    }

    [Fact]
    public void ATapDuringAStepBecomesTheNextOne()
    {
        var start = Place;
        _player.Press(Key.Left, 5);
        _player.Press(Key.Up, 5);
        _loop.Step(40);
        Assert.Equal(start + new Vector2(-Cell, Cell), Place);
    }

    [Fact]
    public void AHeldKeyWalksOnEvenlyUntilAWallStopsTheFeetButNotTheAnimation()
    {
        var ways = new List<float>();
        _player.Hold(Key.Left);
        for (var last = Place; ways.Count < 120; last = Place)
        {
            _loop.Step();
            ways.Add(last.X - Place.X);
        }

        // The first frames wait for a second key, and the wall cuts the last one short.
        var walked = ways.SkipWhile(way => way == 0).TakeWhile(way => way != 0).ToArray();
        Assert.Equal(Cell * 6, walked.Sum(), 0.01f);
        Assert.All(walked[..^1], way => Assert.Equal(Cell / (0.22f * Time.StepsPerSecond), way, 0.01f));

        var hero = _loop.World.Find("player_00_player_00")!.GetComponent<KinemoraRoot>()!;
        var frame = hero.CurrentFrame;
        _loop.Step(5);
        Assert.NotEqual(frame, hero.CurrentFrame);
    }

    [Theory]
    [InlineData(Key.Pad9, 1, 1)]
    [InlineData(Key.Pad1, -1, -1)]
    [InlineData(Key.Up, 0, 1)]
    public void KeysLeadInAllDirections(Key key, int right, int up)
    {
        var start = Place;
        _player.Press(key);
        _loop.Step(30);
        Assert.Equal(start + new Vector2(right, up) * Cell, Place);
    }

    [Fact]
    public void GamepadAndMouseLeadToo()
    {
        var start = Place;
        _player.Press(GamepadButtons.Left, 5);
        _loop.Step(30);
        Assert.Equal(start - new Vector2(Cell, 0), Place);

        // The hero stands above the middle of the screen.
        var aboveTheHero = new Vector2(0, 400);
        for (var i = 0; i < 5; i++)
        {
            _player.MovePointer(aboveTheHero, PointerButtons.Primary);
        }

        _player.MovePointer(aboveTheHero);
        _loop.Step(30);
        Assert.Equal(start + new Vector2(-Cell, Cell), Place);
    }

    [Fact]
    public void StairsLeadThroughTheDarkToAnotherFloor()
    {
        var curtain = _loop.World.Find("Curtain")!.GetComponent<CanvasGroup>()!;
        foreach (var digit in "3122222662222144")
        {
            _player.Press(Key.Pad0 + (digit - '0'));
            _loop.Step(15);
        }

        var stairs = Place;
        _player.Hold(Key.Left);
        _loop.StepUntil(() => curtain.Alpha == 1);
        Assert.Equal(stairs, Place);

        _player.Release(Key.Left);
        _loop.StepUntil(() => curtain.Alpha == 0);
        var start = Place;
        Assert.True(Vector2.Distance(stairs, start) > 2 * Cell);

        _player.Press(Key.Left);
        _loop.Step(30);
        Assert.Equal(start - new Vector2(Cell, 0), Place);
    }

    [Fact]
    public void AWalkedFrameAllocatesNothing()
    {
        var list = new DrawList();
        Walk(Key.Left);
        Walk(Key.Right);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Walk(Key.Left);
        Walk(Key.Right);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Walk(Key key)
        {
            _player.Hold(key);
            for (var i = 0; i < 40; i++)
            {
                _loop.Step();
                _loop.Draw(list);
            }

            _player.Release(key);
        }
    }
}
