using System.Numerics;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.UI;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

public sealed class ScreenTests : IDisposable
{
    private readonly RunHost _host = new(new EmptyStorage());
    private readonly HeadlessPlayer _player;

    public ScreenTests()
    {
        _player = new HeadlessPlayer(_host.Loop);
        _host.ShowWindows();

        // Among the largest floors.
        _host.Start(dungeonId: 7, seed: 1, floor: 25, playerLevel: 50);
        _host.StepUntil(() =>
        {
            if (Sys.GameState == GameState.FloorEntered)
            {
                _player.Press(Key.Enter);
            }

            return Sys.GameState == GameState.WaitInput;
        });
    }

    private MainSystem Sys => _host.System;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void NothingCoversTheCellsAroundTheHeroAndNoCapAnIconOrACount(bool isLeftHanded, bool isMouseUsed)
    {
        Sys.KeyPad.SetupKeyPad(isLeftHanded);
        Sys.KeyPad.StartNavigationItemButton(isLeftHanded);
        Sys.UIView.UpdateArrowCount(12);
        _player.Hold(Key.C);
        _host.Loop.Step(5);
        if (isMouseUsed)
        {
            _player.Click(Vector2.Zero);
        }

        _host.Loop.Step(Time.StepsPerSecond);

        var reach = new Vector2(3.5f * Config.ActualMapChipSize);
        var hero = Canvas.FromWindow(Camera.Main!.ToScreen(Sys.Player.Loc.ToPosition().AsVector2()));
        var play = Rect.FromCorners(hero - reach, hero + reach);
        Graphic[] covers = [.. Sys.Object.GetComponentsInChildren<Panel>(), .. Sys.Object.GetComponentsInChildren<Text>()];
        Assert.DoesNotContain(covers, graphic => graphic.RectTransform.WorldBounds.Overlaps(play));

        var pad = Sys.KeyPad.Object;
        var caps = pad.GetComponentsInChildren<GamePadGuideView>(includeInactive: true);
        var shown = pad.GetComponentsInChildren<SeeThrough>().Where(control => control.Opacity != 0)
            .SelectMany(control => control.Object.GetComponentsInChildren<Graphic>())
            .Where(graphic => graphic.Object.Name is "Count" || graphic.Transform.Parent!.Object.Name is "Face");
        Assert.NotEmpty(caps);
        Assert.Empty(
            from cap in caps
            from graphic in shown
            where cap.RectTransform.WorldBounds.Overlaps(graphic.RectTransform.WorldBounds)
            select $"{cap.Type} covers {graphic.Object.Name}");
    }

    [Fact]
    public void WhoTurnsByKeysSeesNoFrameAroundTheHiddenPad()
    {
        _player.Hold(Key.Shift);
        _player.Hold(Key.Left);
        _host.StepUntil(() => Sys.Player.Dir == Dir.W);
        _host.Loop.Step(5);
        Assert.Null(_host.Loop.World.Events.Selected);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NoButtonsNameCoversACount(bool isLeftHanded)
    {
        Sys.KeyPad.SetupKeyPad(isLeftHanded);
        Sys.UIView.UpdateArrowCount(12);
        var label = Sys.KeyPad.Transform.Find("HoverLabel")!.Object;
        foreach (var button in Sys.KeyPad.Object.GetComponentsInChildren<ButtonBase>().Where(button => button.Object.Parent == Sys.KeyPad.Object))
        {
            _player.MovePointer(button.RectTransform.WorldBounds.Center);
            _host.Loop.Step(Time.StepsPerSecond / 2);

            Assert.True(label.ActiveSelf);
            Assert.DoesNotContain(
                Sys.KeyPad.Object.GetComponentsInChildren<CountBadge>(), count => count.Object.RectTransform.WorldBounds.Overlaps(label.RectTransform.WorldBounds));
        }
    }

    [Fact]
    public void TheMinimapKeepsTheHeroInSightAndTheLargeOneShowsTheWholeFloor()
    {
        var frame = _host.Loop.World.Find<MinimapFrame>()!.Object.RectTransform;
        var layer = LayerManager.GetLayer(LayerManager.Minimap);
        var mark = layer.Transform.Find("player")!;
        var cells = Sys.Floor.CollectRoomCellLocs();
        Loc[] ends = [cells.MinBy(loc => loc.Row), cells.MaxBy(loc => loc.Row), cells.MinBy(loc => loc.Col), cells.MaxBy(loc => loc.Col)];
        Sys.RevealMinimap();
        foreach (var loc in ends)
        {
            Sys.Player.UpdateLoc(loc);
            Sys.UpdateMinimap();
            _host.Loop.Step(60);
            Assert.True(frame.Contains(mark.Position.AsVector2()), $"The hero at {loc} is outside the minimap.");
        }

        _player.Hold(Key.Digit1);
        _host.Loop.Step(5);
        Assert.All(ends, loc => Assert.True(frame.Contains(
            Vector2.Transform(new Vector2(loc.Col, -loc.Row) * MiniMapView.MinimapCellSize, layer.Transform.WorldMatrix))));
    }

    [Fact]
    public void AButtonSaysItsNameWhileTheMouseRestsOnIt()
    {
        _player.MovePointer(Sys.KeyPad.Step.RectTransform.WorldBounds.Center);
        _host.Loop.Step(30);
        Assert.Contains(TermDefinition.KeyPad.Step, _player.Texts);

        _player.MovePointer(Vector2.Zero);
        _host.Loop.Step(2);
        Assert.DoesNotContain(TermDefinition.KeyPad.Step, _player.Texts);
    }

    [Fact]
    public void AKeyShowsWhichButtonItHoldsDown()
    {
        _player.Hold(Key.V);
        _host.Loop.Step(3);
        Assert.Equal(SelectionState.Pressed, Sys.KeyPad.Step.State);

        _player.Release(Key.V);
        _host.Loop.Step(3);
        Assert.Equal(SelectionState.Normal, Sys.KeyPad.Step.State);
    }
}
