using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using PvCommon.UI.Controls;
using Quarn;

namespace Gloamvale.Play.Tests.Stories;

/// <summary>Story scenes over a floor.</summary>
public sealed class RunSceneTests : IDisposable
{
    private const int DungeonWithScene = 5;

    private readonly DataFolder _folder = new();
    private readonly GameHost _host;

    public RunSceneTests() => _host = new GameHost(_folder.Path, Device.Keyboard, showsScenes: true);

    public void Dispose()
    {
        _host.Dispose();
        _folder.Dispose();
    }

    /// <summary>X also strikes.</summary>
    [Theory]
    [InlineData(Key.X, Key.C)]
    [InlineData(Key.M, Key.X)]
    public void TheKeysThatEndASceneDoNothingOnTheFloor(Key key, Key neighbour)
    {
        _host.SkipBeginning();
        _host.GoTo<DungeonPage>(PageGroupNames.DungeonKey, new DungeonGroupModel(_host.Game, DungeonWithScene, 1, 1, 1));
        var dramas = _host.Scene.GetDataBagValue<DramaManager>()!;
        _host.StepUntil(() => dramas.IsPlaying);
        _host.Loop.Step(30);
        while (dramas.IsPlaying)
        {
            _host.Player.Hold(key);
            _host.Loop.Step(2);
            _host.Player.Press(neighbour, frames: 6);
            _host.Player.Release(key);
            _host.Loop.Step(60);
        }

        Assert.Equal((GameState.WaitInput, 1), (_host.Run!.GameState, _host.Run!.FloorTurnCount));
    }
}
