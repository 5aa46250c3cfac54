using System.Numerics;
using InGame;
using Pelvane.Gloamvale.UI;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>The buttons on the floor, pressed with untidy fingers.</summary>
public sealed class PadTests : IDisposable
{
    private readonly Arena _arena = new();
    private readonly HeadlessPlayer _player;
    private readonly int _firstTurn;
    private readonly List<string> _clicked = [];

    public PadTests()
    {
        _arena.Prepare(new Loc(3, 3));
        _player = new HeadlessPlayer(_arena.Loop);
        _firstTurn = _arena.Sys.FloorTurnCount;
        foreach (var button in _arena.Sys.KeyPad.Object.GetComponentsInChildren<ButtonBase>())
        {
            button.Clicked += () => _clicked.Add(button.Object.Name);
        }
    }

    private int Turns => _arena.Sys.FloorTurnCount - _firstTurn;

    public void Dispose() => _arena.Dispose();

    [Theory]
    [InlineData("Attack")]
    [InlineData("Step")]
    [InlineData("E")]
    public void ARightClickNeitherPressesAButtonNorLetsItGo(string name)
    {
        var button = FindPlace(name);
        Click(PointerButtons.Secondary);
        Assert.Equal(0, Turns);

        _player.MovePointer(button, PointerButtons.Primary);
        Click(PointerButtons.Primary | PointerButtons.Secondary, PointerButtons.Primary);
        Assert.InRange(Turns, 3, int.MaxValue);

        void Click(PointerButtons down, PointerButtons up = PointerButtons.None)
        {
            _player.MovePointer(button, down);
            _arena.Loop.Step(5);
            _player.MovePointer(button, up);
            _arena.Loop.Step(90);
        }
    }

    /// <summary>One hand lies on the mouse, the other one on the keys.</summary>
    [Fact]
    public void AKeyBetweenTwoClicksTakesNoneOfThemAway()
    {
        var east = FindPlace("E");
        _player.Click(east);
        _arena.Loop.Step(30);
        _player.Press(Key.X, frames: 3);
        _arena.Loop.Step(60);
        _player.Click(east);
        _arena.Loop.Step(60);

        Assert.Equal((new Loc(3, 5), 3), (_arena.ToDrawing(_arena.Player.Loc), Turns));
    }

    /// <summary>Who plays with keys sees the buttons in a row. The mouse presses them there, as often as it likes and wherever it was before.</summary>
    [Fact]
    public void TheRowStaysWhileItIsClicked()
    {
        BringRow();
        var step = FindPlace("Step");
        _player.Click(Vector2.Zero);
        _player.Click(step);
        BringRow();
        foreach (var (button, turns) in (ReadOnlySpan<(string, int)>)[("Step", 3), ("Step", 4), ("Items", 4)])
        {
            var place = FindPlace(button);
            _player.Click(place);
            _arena.Loop.Step(60);
            Assert.Equal((button, turns, place), (_clicked[^1], Turns, FindPlace(button)));
        }

        var map = FindPlace("Map");
        _player.MovePointer(map, PointerButtons.Primary);
        _player.Press(Key.Digit1, frames: 3);
        Assert.Equal(map, FindPlace("Map"));
    }

    /// <summary>The mouse lies on one of the pad's lower arrows, where the row has its menu and its map.</summary>
    [Theory]
    [InlineData("S")]
    [InlineData("SE")]
    public void WhoWalksByMouseAfterAWhileOpensNothing(string way)
    {
        var arrow = FindPlace(way);
        _player.Click(arrow);
        BringRow();
        for (var i = 0; i < 2; i++)
        {
            _player.MovePointer(arrow, PointerButtons.Primary);
            Assert.NotEqual(GameState.DisplayMinimap, _arena.Sys.GameState);
            _player.MovePointer(arrow);
            _arena.Loop.Step(60);
        }

        Assert.Equal(3, Turns);
        Assert.DoesNotContain("Menu", _clicked);
    }

    private void BringRow()
    {
        _arena.Loop.Step(4 * Time.StepsPerSecond);
        _player.Press(Key.X, frames: 3);
        _arena.Loop.Step(60);
    }

    private Vector2 FindPlace(string button) => _arena.Loop.World.Find(button)!.RectTransform.WorldBounds.Center;
}
