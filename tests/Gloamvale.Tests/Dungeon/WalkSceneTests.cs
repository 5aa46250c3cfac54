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
        new QuarnObject("walk").AddComponent(new WalkScene(7));
        _player.Step();
    }

    private static Vector2 Place => new(Camera.Main!.Transform.Position.X, Camera.Main.Transform.Position.Y);

    [Fact]
    public void ATapIsOneStepHoweverShort()
    {
        var start = Place;
        _player.Press(Key.Left);
        _player.Step(30);
        Assert.Equal(start - new Vector2(Cell, 0), Place);
    }
}
