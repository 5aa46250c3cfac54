using GeneratedCommon.Serialization.Json;
using InGame;
using Pelvane.Gloamvale;
using Quarn;

namespace Gloamvale.Tests.Dungeon.Things;

public sealed class FieldTrapTests
{
    private readonly FrameLoop _loop = SceneAssets.StartScene();

    /// <summary>Spikes show themselves once and lie still; other traps never rest.</summary>
    [Theory]
    [InlineData("spike", false)]
    [InlineData("sleep", true)]
    public void ATrapShowsItselfToWhoFindsAndSeesIt(string imageName, bool isRestless)
    {
        var master = new TrapMaster { Id = 100, ImageName = imageName };
        var trap = FieldTrapFactory.Create(master, new Loc(2, 3));
        trap.OnDiscovered(isPlayerBlind: true);
        Assert.Equal((true, false), (trap.IsDiscovered, trap.Visible));
        trap.ResetVisible();
        Assert.True(trap.Visible);

        _loop.Step(100);
        var sprite = _loop.World.Find($"mapobj_trap_{imageName}")!.GetComponentInChildren<KinemoraRoot>()!;
        Assert.Equal(isRestless, sprite.IsPlaying);

        var data = JsonSerializerFactory.Deserialize<TrapInterruptionData>(JsonSerializerFactory.Serialize(trap.ToInterruptionData()))!;
        var restored = FieldTrapFactory.Create(data, master);
        Assert.Equal((true, new Loc(2, 3)), (restored.Visible, restored.Loc));
        restored.ResetDiscovered();
        Assert.False(restored.Visible);
    }
}
