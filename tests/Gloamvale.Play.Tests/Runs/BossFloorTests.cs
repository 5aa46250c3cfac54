using System.Numerics;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

public sealed class BossFloorTests
{
    [Theory]
    [InlineData(2, 10)]
    [InlineData(5, 12)]
    [InlineData(6, 2)]
    [InlineData(7, 30)]
    public void TheBossIsInEveryPictureOfTheTourWithHisNameAndBarUnderHim(int dungeonId, int floor)
    {
        using var host = Enter(dungeonId, floor);
        var boss = host.System.GetEnemies().Single();
        host.StepUntil(() => boss.Locs.All(IsInPicture));

        // The tour ends with the way back to the hero, which may leave the boss behind.
        var frames = 0;
        host.StepUntil(() =>
        {
            if (++frames == Time.StepsPerSecond)
            {
                AssertHasNameAndBarUnderHim();
            }

            return !boss.Locs.All(IsInPicture) || host.System.GameState == GameState.WaitInput;
        });
        Assert.InRange(frames, 5 * Time.StepsPerSecond, 8 * Time.StepsPerSecond);

        void AssertHasNameAndBarUnderHim()
        {
            var bar = host.Loop.World.Find<BossHpProgressView>()!;
            var (place, feet) = (bar.RectTransform.WorldBounds.Center, boss.Locs.Select(ToPage).ToArray());
            Assert.Equal(boss.Name, bar.Object.GetComponentInChildren<Text>()!.Content);
            Assert.Equal(feet.Average(cell => cell.X), place.X, tolerance: 1f);

            // The head of a hero who stands before him reaches into his lowest row.
            Assert.Equal(feet.Min(cell => cell.Y), place.Y, tolerance: Config.ActualMapChipSize / 4);
        }
    }

    [Fact]
    public void SkippingTheTourBeginsTheFightSoonerWithTheCameraOnTheHero()
    {
        using var host = new RunHost(new EmptyStorage());
        var player = new HeadlessPlayer(host.Loop);
        host.Start(dungeonId: 6, seed: 1, floor: 2, playerLevel: 50);
        host.StepUntil(() => host.System.GameState == GameState.FloorEntered);
        var home = Camera.Main!.Transform.Position;
        host.Loop.Step(Time.StepsPerSecond);
        Assert.NotEqual(home, Camera.Main.Transform.Position);

        player.Click(TermDefinition.DramaView.Skip);
        host.Loop.Step(3 * Time.StepsPerSecond / 2);

        Assert.Equal(GameState.WaitInput, host.System.GameState);
        Assert.DoesNotContain(TermDefinition.DramaView.Skip, player.Texts);
        host.Loop.Step(3 * Time.StepsPerSecond);
        Assert.Equal(home, Camera.Main.Transform.Position);
    }

    [Theory]
    [InlineData(2, 10)]
    [InlineData(6, 2)]
    public void HisNameLeavesRoomForTheNumbersOverAHeroBeforeHim(int dungeonId, int floor)
    {
        using var host = Enter(dungeonId, floor);
        var (sys, boss) = (host.System, host.System.GetEnemies().Single());
        host.StepUntil(() => sys.GameState == GameState.WaitInput);
        var before = boss.Locs.MaxBy(static loc => loc.Row).Forward(Dir.S);

        Assert.False(IsNamedWithHeroAt(before));
        Assert.False(IsNamedWithHeroAt(before.Forward(Dir.W)));
        Assert.True(IsNamedWithHeroAt(before.Forward(Dir.S)));
        Assert.True(IsNamedWithHeroAt(before.Forward(Dir.N).Forward(Dir.W)));

        bool IsNamedWithHeroAt(Loc loc)
        {
            sys.Player.UpdateLoc(loc);
            host.Loop.Step(2);
            return host.Loop.World.Find<BossHpProgressView>()!.Object.GetComponentInChildren<Text>()!.Enabled;
        }
    }

    [Fact]
    public void TheWayOutAppearsInTheHerosPictureAlsoWhenTheBossFellFarFromIt()
    {
        using var host = Enter(2, 10);
        var sys = host.System;
        host.StepUntil(() => sys.GameState == GameState.WaitInput);
        var (boss, home) = (sys.GetEnemies().Single(), Camera.Main!.Transform.Position);
        boss.UpdateLoc(sys.Player.Loc.Forward(Dir.N));
        host.StepUntil(() =>
        {
            if (sys.GameState == GameState.WaitInput)
            {
                sys.Player.UpdateDir(sys.Player.Toward(boss));
                sys.ExecutePlayerAttack();
            }

            return sys.Floor.IsStairsVisible;
        });

        Assert.Equal(home, Camera.Main.Transform.Position);
        Assert.True(IsInPicture(sys.Floor.StairsLoc));
        host.StepUntil(() => sys.GameState == GameState.WaitInput);
        Assert.True(LayerManager.GetLayer(LayerManager.Minimap).Transform.Find("stairs")!.Object.ActiveSelf);
    }

    private static RunHost Enter(int dungeonId, int floor)
    {
        var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId, seed: 1, floor, playerLevel: 50);
        host.StepUntil(() => host.System.GameState == GameState.FloorEntered);
        host.System.Player.ForceApplyStatus(StatusType.Invincible, 99);
        return host;
    }

    private static Vector2 ToPage(Loc loc) => Canvas.FromWindow(Camera.Main!.ToScreen(loc.ToPosition().AsVector2()));

    private static bool IsInPicture(Loc loc) => Camera.Main!.Visible.Contains(loc.ToPosition().AsVector2());
}
